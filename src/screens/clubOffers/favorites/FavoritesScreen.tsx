/*
 * Shows logged-in shoppers their favourite offers in their favourite unit, and asks others to log
 * in. The search text and the filters feed the variables of a single query; `offerListOf` wraps
 * its result, which the grid, the result count and the empty state all read. The empty state's
 * button leads to the offers and marks the trip in a ref, so that the next focus refetches.
 */
import { useRef, useState } from 'react';
import { SalesType, SortingOptions, useCursorPaginatedSalesQuery } from '@/api';
import { Button } from '@/components/Button/Button';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { Container } from '@/components/Container/Container';
import { Header } from '@/components/Header/Header';
import { refreshStates } from '@/components/List/queryStates';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { SearchBar } from '@/components/search/SearchBar/SearchBar';
import { SearchFrame } from '@/components/search/SearchFrame/SearchFrame';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { Images } from '@/resources/images';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { fullWidth, OfferGrid, ResultCount } from '../OfferGrid';
import { offerListOf } from '../offerList';
import { useOffersFilters } from '../useOffersFilters';
import { useSearchEvent } from '../useSearchEvent';
import { ModalComp } from './ModalComp';

export function FavoritesScreen() {
  const { isLoggedIn } = useConsumer();
  return <SearchFrame>{isLoggedIn ? <Favorites /> : <NotLoggedIn type="screen" />}</SearchFrame>;
}

const filterOptions = {
  removeFilters: ['combo'],
  sortOptions: [SortingOptions.FAVORITED_DATE_ASC, SortingOptions.FAVORITED_DATE_DESC],
  defaultSortOption: SortingOptions.FAVORITED_DATE_ASC,
} as const;

/**
 * Kept apart from the screen so that the query and the search text exist only while the shopper is
 * logged in: logging out unmounts them.
 */
function Favorites() {
  const { navigate } = useNavigator();
  const unit = useConsumer().favoriteUnit?.id_erp;
  const [search, setSearch] = useState('');
  const { variables, filters, handleApplyFilters } = useOffersFilters(filterOptions);
  const onCompleted = useSearchEvent(search);
  // Without a favourite unit the query is skipped. `variables` is spread last, so a value from the
  // filters wins over one of the same name before it.
  const query = useCursorPaginatedSalesQuery({
    variables: { page: 0, pageSize: 6, favorited: true, cursor: null, search, unit, ...variables },
    skip: !unit,
    onCompleted,
  });
  const list = offerListOf(query);

  // Refetches when the shopper returns from the offers, where they may have added favourites.
  const isAddingFavorites = useRef(false);
  // The flag is read before it's cleared, so one trip to the offers gives one refetch. The first
  // focus, or a return from an offer's details, gives none.
  useOnFocus(() => {
    if (isAddingFavorites.current) void query.refetch();
    isAddingFavorites.current = false;
  });
  const addFavorites = () => {
    isAddingFavorites.current = true;
    navigate('club_offers', { type: SalesType.general });
  };

  const searchBar = (
    <Container {...fullWidth} bg="white">
      <SearchBar
        showRecentSearches={false}
        onSearch={setSearch}
        filters={filters}
        onApplyFilters={handleApplyFilters}
      />
    </Container>
  );
  // The search bar is the header of a section without rows, which lets it stick while the offers
  // scroll beneath. `empty` needs `list.data`, so a list that hasn't loaded isn't presented as
  // having no favourites. The refresh props are left out without a unit, because Apollo's
  // `refetch` sends a query even if it's skipped.
  return (
    <>
      <OfferGrid
        list={list}
        header={<Header {...fullWidth} px="t12" title="screen.favorites.title" subtitle="screen.favorites.subtitle" />}
        sections={[
          { key: 'search', sticky: true, header: searchBar, data: [] },
          { key: 'offers', header: <ResultCount list={list} />, data: list.offers },
        ]}
        empty={list.data && <NoFavorites isSearch={search !== ''} onPress={addFavorites} />}
        {...(unit && refreshStates(list))}
      />
      <ModalComp />
    </>
  );
}

/**
 * `isSearch` changes the texts only. The picture and the button to the offers stay the same when a
 * search finds nothing.
 */
const NoFavorites = ({ isSearch, onPress }: { isSearch: boolean; onPress: () => void }) => (
  <NegativeScreen
    bg="transparent"
    py="t0"
    internalIconProps={{
      source: Images.CashbackEmptyState,
      isImage: true,
      size: 195,
      bg: 'client.primaryLight.backgroundColor',
    }}
    title={isSearch ? 'screen.favorites.empty.search_empty_title' : 'screen.favorites.empty.title'}
    titleStyle={{ fontSize: 'md', px: 't10' }}
    subtitle={isSearch ? 'screen.favorites.empty.search_empty_subtitle' : 'screen.favorites.empty.subtitle'}
    subtitleStyle={{ fontSize: 'sm', color: 'gray.500' }}
    afterComponent={<Button onPress={onPress}>screen.favorites.button</Button>}
  />
);
