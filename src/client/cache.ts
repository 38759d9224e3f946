import { InMemoryCache, type OperationVariables } from '@apollo/client';
import type { Operation } from './operations';
import { typePolicies } from './policies';
import { possibleTypes } from './possibleTypes';

/** Tells when its content may have changed, so that it can be saved. */
class WatchedCache extends InMemoryCache {
  onChange?: () => void;

  protected override broadcastWatches(options?: Parameters<InMemoryCache['broadcastWatches']>[0]) {
    super.broadcastWatches(options);
    this.onChange?.();
  }
}

export const cache = new WatchedCache({ typePolicies, possibleTypes });

/** Direct reads and writes, for what the device alone knows. */
export const cacheAccess = {
  /** With `askedAt` it counts as an answer of that moment, also where it equals what stands. */
  writeQuery<Data, Variables extends OperationVariables>(
    query: Operation<Data, Variables>,
    data: Data,
    askedAt?: number,
  ) {
    const extensions = askedAt === undefined ? undefined : { askedAt };
    cache.writeQuery({ query, data, extensions } as Parameters<typeof cache.writeQuery>[0]);
  },
  /** Null when the cache lacks any part of the answer. */
  readQuery<Data, Variables extends OperationVariables>(
    query: Operation<Data, Variables>,
    options: { variables?: Variables } = {},
    optimistic = false,
  ): Data | null {
    return cache.readQuery({ query, ...options } as Parameters<typeof cache.readQuery>[0], optimistic) as Data | null;
  },
};
