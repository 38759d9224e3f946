import { NetworkStatus } from '@apollo/client';
import type { AppSalesQuery, AppSalesQueryVariables } from '@/api/types.generated';
import type { PaginatedResult } from '@/client/paging';

export type OfferList = ReturnType<typeof offerListOf>;

/** What a grid draws of a paged query. */
export function offerListOf(query: PaginatedResult<AppSalesQuery, AppSalesQueryVariables>) {
  const { data, error, loading, networkStatus, refetch, fetchNextPage, hasPageFailed } = query;
  const found = data?.appSales;
  return {
    offers: found?.appSales ?? [],
    records: found?.records ?? 0,
    isAnswered: Boolean(found),
    isLoading: loading && !found,
    hasFailed: !loading && !found && Boolean(error ?? data),
    isLoadingMore: networkStatus === NetworkStatus.fetchMore,
    isRefetching: networkStatus === NetworkStatus.refetch && Boolean(found),
    refetch: () => refetch().catch(() => {}),
    fetchNextPage,
    hasPageFailed,
  };
}
