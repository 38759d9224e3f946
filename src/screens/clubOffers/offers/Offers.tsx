/*
 * Shows the offers of the club with a search bar, a tab selector, a category selector and the grid
 * of results. The provider holds the state and the queries, and the components below it read them
 * through `useOffers`, so they take no props. A new reset key remounts the provider, which drops
 * the search, the filters, the tab and the chosen department together.
 */
import { useEffect } from 'react';
import { CompositionColor } from '@/api/enums.generated';
import { hasFailed } from '@/client/queryProgress';
import { Container } from '@/components/Container/Container';
import { Invisible } from '@/components/Invisible/Invisible';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { CategorySelector } from '@/components/search/CategorySelector/CategorySelector';
import { SearchBar } from '@/components/search/SearchBar/SearchBar';
import { SearchFrame } from '@/components/search/SearchFrame/SearchFrame';
import { Selector } from '@/components/Selector/Selector';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useAppReview } from '@/hooks/useAppReview';
import { useResetKey } from '@/hooks/useResetKey';
import { useTheme } from '@/theme';
import { OfferGrid, ResultCount } from '../OfferGrid';
import { OffersProvider, useOffers, type Tab } from './OffersProvider';

/**
 * The order is that of the selector: its indexes are turned into tabs, and back, through this
 * array.
 */
const tabs: Tab[] = ['exclusive', 'club'];

export function Offers() {
  const { requestReview } = useAppReview();
  // `void` drops the promise, because an effect may return nothing but a cleanup function.
  useEffect(() => void requestReview(), [requestReview]);
  return (
    <OffersProvider key={useResetKey()}>
      <OffersScreen />
    </OffersProvider>
  );
}

/** Decides the colour of the selectors: secondary if the cards are primary, and vice versa. */
const useHasPrimaryCards = () => useTheme().components.productCards.colorScheme === CompositionColor.PRIMARY;

/**
 * The tab selector shows once both tabs are available. While the exclusive list is still awaited,
 * it is rendered within `Invisible` instead, and if that list brings no data, it goes away.
 */
function OffersScreen() {
  const { selectedDepartment, ...offers } = useOffers();
  const hasPrimaryCards = useHasPrimaryCards();

  return (
    <SearchFrame>
      <SearchBar onSearch={offers.onSearch} filters={offers.filters} onApplyFilters={offers.onApplyFilters} />
      {offers.hasBothTabs ? (
        <TypeSelector />
      ) : (
        offers.mayGetBothTabs && (
          <Invisible>
            <TypeSelector />
          </Invisible>
        )
      )}
      <CategorySelector
        showMainAll
        categories={offers.categories}
        isLoading={offers.areCategoriesAwaited}
        categoryId={selectedDepartment.departmentId}
        subCategoryId={selectedDepartment.categoryId}
        onChangeSelection={offers.onChangeCategory}
        style={hasPrimaryCards ? 'secondary' : 'primary'}
        mb="t2"
      />
      <OffersPage />
    </SearchFrame>
  );
}

/**
 * The index is looked up from the selected tab, so 'club' starts at 1, and a change at index 0
 * selects 'exclusive'.
 */
function TypeSelector() {
  const { selectedType, onChangeType } = useOffers();
  const hasPrimaryCards = useHasPrimaryCards();
  return (
    <Container px="t4" mb="t2">
      <Selector
        options={tabs.map((tab) => ({ title: `screen.club_sales.titles.${tab}` }))}
        initialIndex={tabs.indexOf(selectedType)}
        activeColor={hasPrimaryCards ? CompositionColor.SECONDARY : CompositionColor.PRIMARY}
        onChange={(index) => onChangeType(tabs[index]!)}
      />
    </Container>
  );
}

/**
 * The key also changes when the first data arrives, for example from 'club false' to 'club true',
 * so the grid is mounted anew at that moment. `TryAgain` retries both tabs, not just the one on
 * screen.
 */
function OffersPage() {
  const { list, selectedType, onRetry, onRefresh, isRefreshing } = useOffers();
  return (
    <OfferGrid
      // Remounts for another list, so that it starts at the top.
      key={`${selectedType} ${Boolean(list.data)}`}
      list={list}
      header={<ResultCount list={list} />}
      empty={
        <NegativeScreen
          bg="transparent"
          title="component.club.sales_board.empty_list.title"
          subtitle="component.club.sales_board.empty_list.subtitle"
        />
      }
      failure={hasFailed(list) ? <TryAgain onPress={onRetry} /> : undefined}
      spinnerColor={`client.${selectedType === 'club' ? 'primary' : 'secondary'}.backgroundColor`}
      onRefresh={onRefresh}
      isRefreshing={isRefreshing}
    />
  );
}
