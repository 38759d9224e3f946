import { defaultDataIdFromObject, InMemoryCache, type OperationVariables } from '@apollo/client';
import { LANDING_PAGE } from '@/utils/landingPage';
import type { Operation } from './operations';
import { typePolicies } from './policies';
import { possibleTypes } from './possibleTypes';

/** Reports when its content may have changed, so that it can be saved. */
class WatchedCache extends InMemoryCache {
  onChange?: () => void;

  protected override broadcastWatches(options?: Parameters<InMemoryCache['broadcastWatches']>[0]) {
    super.broadcastWatches(options);
    this.onChange?.();
  }
}

export const cache = new WatchedCache({
  typePolicies,
  possibleTypes,
  // Landing pages are told apart by their slugs. Only they and departments have an `avatarImage`.
  dataIdFromObject: (record, context) =>
    record.id === LANDING_PAGE && 'avatarImage' in record
      ? `${record.__typename}:${record.id}:${record.slug}`
      : defaultDataIdFromObject(record, context),
});

/** Direct reads and writes, without a request. */
export const cacheAccess = {
  /** With `requestedAt`, the data counts as the response to a request made then, even if it equals what's cached. */
  writeQuery<Data, Variables extends OperationVariables>(
    query: Operation<Data, Variables>,
    data: Data,
    requestedAt?: number,
  ) {
    const extensions = requestedAt === undefined ? undefined : { requestedAt };
    cache.writeQuery({ query, data, extensions } as Parameters<typeof cache.writeQuery>[0]);
  },
  /** Returns null if any field of the query is missing from the cache. */
  readQuery<Data, Variables extends OperationVariables>(
    query: Operation<Data, Variables>,
    options: { variables?: Variables } = {},
    optimistic = false,
  ): Data | null {
    return cache.readQuery({ query, ...options } as Parameters<typeof cache.readQuery>[0], optimistic) as Data | null;
  },
};
