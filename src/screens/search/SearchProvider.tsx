import { equal } from '@wry/equality';
import { useState, type ReactNode } from 'react';
import { useDepartmentsWithSubdepartmentsQuery, useProductsListPaginatedQuery } from '@/api';
import { hasFailed, isFetchingMore, isRefetching } from '@/client/queryProgress';
import type { FilterSelection } from '@/components/search/Filter/filters';
import { LANDING_PAGE } from '@/hooks/actionTarget';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';
import { filtersOf, fromRoute, withSelection, type Facets, type SearchParams } from './searchParams';

interface Asked {
  storeId: string;
  searchParams: SearchParams;
  facets?: Facets;
}

/** Brands and prices are a store's own: with another store they are chosen anew. */
const inStore = (storeId: string, asked: Asked): Asked =>
  asked.storeId === storeId
    ? asked
    : { storeId, searchParams: { ...asked.searchParams, brandIds: undefined, price: undefined } };

function useProductSearch() {
  const { params } = useNavigator<'search'>();
  const { favoriteStore } = useConsumer();
  const { tellFailure } = useSnackBar();
  const storeId = favoriteStore?.ecommerceId ?? '';
  const [asked, setAsked] = useState<Asked>(() => ({ storeId, searchParams: fromRoute(params) }));
  const { searchParams, facets } = inStore(storeId, asked);
  const isAsked = Boolean(searchParams.search || searchParams.departmentId);

  const departments = useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId: favoriteStore?.id ?? '' },
    skip: Boolean(searchParams.search) || !params.departmentId,
    onError: tellFailure,
  });
  const categories = departments.data?.store?.departments ?? [];
  const query = useProductsListPaginatedQuery({
    variables: { page: 1, pageSize: 30, storeId, ...searchParams },
    skip: !isAsked,
  });
  const { loading, refetch } = query;
  const found = query.data?.ecommerceProducts;
  const isFailed = hasFailed({ ...query, data: found });
  const isLoadingMore = isFetchingMore(query);

  // Those of the first answer stay on offer: a filtered one would leave no other brand to choose.
  if (!facets && !loading && found?.meta) setAsked({ storeId, searchParams, facets: found.meta });

  const startOver = (next: SearchParams) => {
    // Apollo sends nothing for equal variables, but the same search after a failure is meant as another try.
    if (isFailed && equal(next, searchParams)) void refetch();
    setAsked({ storeId, searchParams: next });
  };

  return {
    searchParams,
    isAsked,
    categories,
    showsCategories: params.departmentId !== LANDING_PAGE,
    products: found?.products ?? [],
    records: found?.records ?? 0,
    isFailed,
    isLoading: loading && !isLoadingMore,
    isLoadingMore,
    isRefetching: isRefetching(query),
    filters: filtersOf(searchParams, facets),
    onSearch: (search: string) => startOver({ search }),
    onChangeCategory(id: string | null) {
      // To the back end a landing page is nothing without its slug.
      const page = id === LANDING_PAGE ? categories.find((category) => category.id === id) : undefined;
      startOver({ sortBy: searchParams.sortBy, departmentId: id ?? undefined, slugPage: page?.slug ?? undefined });
    },
    onFilter: (selection: FilterSelection) =>
      setAsked({ storeId, searchParams: withSelection(searchParams, selection), facets }),
    onFetchMore: query.fetchNextPage,
    hasPageFailed: query.hasPageFailed,
    onRefetch() {
      void refetch();
      if (departments.error) void departments.refetch();
    },
  };
}

export const [SearchContext, useSearch] = requiredContext<ReturnType<typeof useProductSearch>>('SearchProvider');

export const SearchProvider = ({ children }: { children: ReactNode }) => (
  <SearchContext value={useProductSearch()}>{children}</SearchContext>
);
