import { hasFailed, isAwaited, isFetchingMore, isRefetching, type QueryProgress } from '@/client/queryProgress';
import { TryAgain } from '@/components/TryAgain/TryAgain';

type Query = QueryProgress & { refetch: () => Promise<unknown>; fetchNextPage?: () => void; hasPageFailed?: boolean };

/** What a list shows of the query that fills it: the wait, the failure and further pages. */
export const listStates = (query: Query) => ({
  loading: isAwaited(query),
  // Only an empty list shows it: after a refresh that failed too, because there may be something by now.
  failure: query.error || hasFailed(query) ? <TryAgain onPress={query.refetch} /> : undefined,
  onGetMore: query.fetchNextPage,
  loadingMore: isFetchingMore(query),
  hasPageFailed: query.hasPageFailed,
});

/** Lets a list be pulled down to ask its query again. */
export const refreshStates = (query: Query) => ({
  onRefresh: () => void query.refetch(),
  // A second try after a failure has its placeholder.
  isRefreshing: Boolean(query.data) && isRefetching(query),
});
