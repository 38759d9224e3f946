import { NetworkStatus } from '@apollo/client';
import { isUnanswered } from './errors';
import type { QueryResult } from './queries';

export type QueryProgress = Pick<QueryResult<unknown, never>, 'data' | 'error' | 'networkStatus'>;
type Refetchable = QueryProgress & { refetch: () => Promise<unknown> };

/** Whether there's nothing to show yet and a request is in flight, be it the first or a retry. */
export const isInitialLoading = ({ data, networkStatus }: QueryProgress) =>
  !data && networkStatus < NetworkStatus.ready;

/** Whether there's nothing to show yet, but a response may still come: after a lost one, the query is sent again. */
export const isAwaited = (query: QueryProgress) =>
  isInitialLoading(query) || (!query.data && isUnanswered(query.error));

/**
 * Whether there's nothing to show because the request failed. A failed refresh keeps its data. If you need one record
 * of the response, pass it as `data`: null then counts as a failure too.
 */
export const hasFailed = (query: QueryProgress) =>
  !query.data && !isInitialLoading(query) && (query.error !== undefined || query.data === null);

/** Returns a function that refetches the queries that have failed; undefined if none has. */
export function retryOf(...queries: Refetchable[]) {
  const failed = queries.filter(hasFailed);
  return failed.length ? () => Promise.all(failed.map(({ refetch }) => refetch())) : undefined;
}

export const isFetchingMore = ({ networkStatus }: QueryProgress) => networkStatus === NetworkStatus.fetchMore;

/** Whether it's being refreshed, or retried after a failure. */
export const isRefetching = ({ networkStatus }: QueryProgress) => networkStatus === NetworkStatus.refetch;
