import { NetworkStatus } from '@apollo/client';
import { hasFailed, isAwaited, type QueryState } from '@/client/firstLoad';
import { TryAgain } from '@/components/TryAgain/TryAgain';

type Query = QueryState & { refetch: () => Promise<unknown>; fetchNextPage?: () => void; hasPageFailed?: boolean };

/** What a list shows of the query that fills it: the wait, the failure and further pages. */
export const listStates = (query: Query) => ({
  loading: isAwaited(query),
  failure: hasFailed(query) ? <TryAgain onPress={query.refetch} /> : undefined,
  onGetMore: query.fetchNextPage,
  loadingMore: query.networkStatus === NetworkStatus.fetchMore,
  hasPageFailed: query.hasPageFailed,
});

/** Lets a list be pulled down to ask its query again. */
export const refreshStates = (query: Query) => ({
  onRefresh: () => void query.refetch(),
  isRefreshing: query.networkStatus === NetworkStatus.refetch,
});
