import { hasFailed, isInitialLoading, isFetchingMore, isRefetching, type QueryProgress } from '@/client/queryProgress';
import { TryAgain } from '@/components/TryAgain/TryAgain';

type Query = QueryProgress & { refetch: () => Promise<unknown>; fetchNextPage?: () => void; hasPageFailed?: boolean };

/** Props for a list: the loading, error and paging states of the query that fills it. */
export const listStates = (query: Query) => ({
  loading: isInitialLoading(query),
  // Only shows in an empty list. Also after a failed refresh, because there may be something by now.
  failure: query.error || hasFailed(query) ? <TryAgain onPress={query.refetch} /> : undefined,
  onGetMore: query.fetchNextPage,
  loadingMore: isFetchingMore(query),
  hasPageFailed: query.hasPageFailed,
});

/** Props that let a list be pulled down to refetch its query. */
export const refreshStates = (query: Query) => ({
  onRefresh: () => void query.refetch(),
  // A retry after a failure shows the placeholder instead.
  isRefreshing: Boolean(query.data) && isRefetching(query),
});
