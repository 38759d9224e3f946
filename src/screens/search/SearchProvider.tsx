import { useRoute } from '@react-navigation/native';
import { equal } from '@wry/equality';
import { useState, type ReactNode } from 'react';
import { useDepartmentsWithSubdepartmentsQuery, useProductsListPaginatedQuery } from '@/api';
import { hasFailed, isAwaited, isFetchingMore, isRefetching } from '@/client/queryProgress';
import type { FilterSelection } from '@/components/search/Filter/filters';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { LANDING_PAGE } from '@/utils/landingPage';
import { requiredContext } from '@/utils/requiredContext';
import { filtersOf, findDepartment, fromRoute, withSelection, type Facets, type SearchParams } from './searchParams';

interface CurrentSearch {
  storeId: string;
  searchParams: SearchParams;
  facets?: Facets;
}

/** Resets the filters for brands and prices if the store has changed, because each store has its own. */
const inStore = (storeId: string, current: CurrentSearch): CurrentSearch =>
  current.storeId === storeId
    ? current
    : { storeId, searchParams: { ...current.searchParams, brandIds: undefined, price: undefined } };

function useProductSearch() {
  const { params } = useNavigator<'search'>();
  const { key: listKey } = useRoute();
  const { favoriteStore } = useConsumer();
  const { showFailure } = useSnackBar();
  const storeId = favoriteStore?.ecommerceId ?? '';
  const [current, setCurrent] = useState<CurrentSearch>(() => ({ storeId, searchParams: fromRoute(params) }));
  const { searchParams, facets } = inStore(storeId, current);
  const hasCriteria = Boolean(searchParams.search || searchParams.departmentId);
  const showsCategories = params.departmentId !== LANDING_PAGE;

  const departments = useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId: favoriteStore?.id ?? '' },
    skip: Boolean(searchParams.search) || !params.departmentId,
    // The tabs show at once if the departments are cached, as they usually are.
    fetchPolicy: 'cache-and-network',
    onError(error) {
      // A landing page has no tab.
      const isShown = showsCategories ? findDepartment(categories, params.departmentId).department : categories.length;
      if (!isShown) showFailure(error);
    },
  });
  const storeDepartments = departments.data?.store?.departments ?? [];
  // All landing pages have the same id, so among the tabs they go by their slugs.
  const categories = storeDepartments.map((department) =>
    department.id === LANDING_PAGE ? { ...department, id: department.slug ?? '' } : department,
  );
  const query = useProductsListPaginatedQuery({
    variables: { page: 1, pageSize: 30, storeId, ...searchParams, listKey },
    skip: !hasCriteria,
  });
  const { loading, refetch } = query;
  const found = query.data?.ecommerceProducts;
  const isFailed = hasFailed({ ...query, data: found });
  const isLoadingMore = isFetchingMore(query);

  // Keeps the facets of the first response: a filtered one would leave no other brand to choose.
  if (!facets && !loading && found?.meta) setCurrent({ storeId, searchParams, facets: found.meta });

  const startOver = (next: SearchParams) => {
    // Apollo sends nothing if the variables are equal, but repeating a search after a failure means a retry.
    if (isFailed && equal(next, searchParams)) void refetch();
    setCurrent({ storeId, searchParams: next });
  };

  return {
    searchParams,
    hasCriteria,
    categories,
    areCategoriesAwaited: isAwaited(departments),
    showsCategories,
    products: found?.products ?? [],
    records: found?.records ?? 0,
    isFailed,
    isLoading: loading && !isLoadingMore,
    isLoadingMore,
    isRefetching: isRefetching(query),
    filters: filtersOf(searchParams, facets),
    onSearch: (search: string) => startOver({ search }),
    onChangeCategory(id: string | null) {
      const page = storeDepartments.find((department) => department.id === LANDING_PAGE && department.slug === id);
      startOver({
        sortBy: searchParams.sortBy,
        departmentId: page?.id ?? id ?? undefined,
        slugPage: page?.slug ?? undefined,
      });
    },
    onFilter: (selection: FilterSelection) =>
      setCurrent({ storeId, searchParams: withSelection(searchParams, selection), facets }),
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
