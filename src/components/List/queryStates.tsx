import { hasFailed, isFetchingMore, isInitialLoading, isRefetching, type QueryProgress } from '@/client/queryProgress';
import { TryAgain } from '@/components/TryAgain/TryAgain';

type Query = QueryProgress & { refetch: () => Promise<unknown>; fetchNextPage?: () => void; hasPageFailed?: boolean };

/** Returns a list's loading, error and paging props, from the query that fills it. */
export const listStates = (query: Query) => ({
  loading: isInitialLoading(query),
  // Only an empty list shows it: after a failed refresh too, because there may be something by now.
  failure: query.error || hasFailed(query) ? <TryAgain onPress={query.refetch} /> : undefined,
  onGetMore: query.fetchNextPage,
  loadingMore: isFetchingMore(query),
  hasPageFailed: query.hasPageFailed,
});

/** Returns the props with which pulling a list down refetches its query. */
export const refreshStates = (query: Query) => ({
  onRefresh: () => void query.refetch(),
  // A retry after a failure shows the placeholder instead.
  isRefreshing: Boolean(query.data) && isRefetching(query),
});
