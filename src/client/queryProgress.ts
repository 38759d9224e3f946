import { NetworkStatus } from '@apollo/client';
import type { QueryResult } from './queries';

export type QueryProgress = Pick<QueryResult<unknown, never>, 'data' | 'error' | 'networkStatus'>;
type Repeatable = QueryProgress & { refetch: () => Promise<unknown> };

/** Nothing to show yet, and an answer is on its way: also during a second try. */
export const isAwaited = ({ data, networkStatus }: QueryProgress) => !data && networkStatus < NetworkStatus.ready;

/**
 * Nothing to show, because it failed. A refresh that fails leaves its data. Who needs one record of the answer hands
 * that in as `data`: null is a failure too.
 */
export const hasFailed = (query: QueryProgress) =>
  !query.data && !isAwaited(query) && (query.error !== undefined || query.data === null);

/** Asks again those that have failed. Absent while none has. */
export function retryOf(...queries: Repeatable[]) {
  const failed = queries.filter(hasFailed);
  return failed.length ? () => Promise.all(failed.map(({ refetch }) => refetch())) : undefined;
}

export const isFetchingMore = ({ networkStatus }: QueryProgress) => networkStatus === NetworkStatus.fetchMore;

/** It's asked anew: to refresh what shows, or after a failure. */
export const isRefetching = ({ networkStatus }: QueryProgress) => networkStatus === NetworkStatus.refetch;
