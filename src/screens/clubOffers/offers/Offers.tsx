import { useEffect } from 'react';
import { CompositionColor } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { CategorySelector } from '@/components/search/CategorySelector/CategorySelector';
import { SearchBar } from '@/components/search/SearchBar/SearchBar';
import { SearchFrame } from '@/components/search/SearchFrame/SearchFrame';
import { Selector } from '@/components/Selector/Selector';
import { useAppReview } from '@/hooks/useAppReview';
import { useOpeningKey } from '@/hooks/useOpeningKey';
import { useTheme } from '@/theme';
import { OfferGrid, Results } from '../OfferGrid';
import { useOffers, type Tab } from './useOffers';

const tabs: Tab[] = ['exclusive', 'club'];

export function Offers() {
  const { requestReview } = useAppReview();
  useEffect(() => void requestReview(), [requestReview]);
  return <OffersScreen key={useOpeningKey()} />;
}

function OffersScreen() {
  const { list, selectedType, ...offers } = useOffers();
  // The selectors take the colour that the cards leave.
  const hasPrimaryCards = useTheme().components.productCards.colorScheme === CompositionColor.PRIMARY;

  return (
    <SearchFrame>
      <SearchBar onSearch={offers.onSearch} filters={offers.filters} onApplyFilters={offers.onApplyFilters} />
      {offers.hasBothTabs && (
        <Container px="t4" mb="t2">
          <Selector
            options={tabs.map((tab) => ({ title: `screen.club_sales.titles.${tab}` }))}
            initialIndex={tabs.indexOf(selectedType)}
            activeColor={hasPrimaryCards ? CompositionColor.SECONDARY : CompositionColor.PRIMARY}
            onChange={(index) => offers.onChangeType(tabs[index]!)}
          />
        </Container>
      )}
      <CategorySelector
        showMainAll
        categories={offers.categories}
        categoryId={offers.departmentId}
        subCategoryId={offers.categoryId}
        onChangeSelection={offers.onChangeCategory}
        style={hasPrimaryCards ? 'secondary' : 'primary'}
        mb="t2"
      />
      <OfferGrid
        // Another list starts at its top.
        key={`${selectedType} ${list.isAnswered}`}
        list={list}
        header={<Results list={list} />}
        empty={
          <NegativeScreen
            bg="transparent"
            title="component.club.sales_board.empty_list.title"
            subtitle="component.club.sales_board.empty_list.subtitle"
          />
        }
        spinnerColor={`client.${selectedType === 'club' ? 'primary' : 'secondary'}.backgroundColor`}
        onRefresh={offers.onRefresh}
        isRefreshing={offers.isRefreshing}
      />
    </SearchFrame>
  );
}
