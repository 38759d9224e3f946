import { ADDRESSES_QUERY, useAddressQuery } from '@/api';
import { useLocal } from '@/client/local/useLocal';
import { useConsumer } from '@/state/consumer/ConsumerContext';

const MAX_ADDRESSES = 10;

/** The shopper's saved addresses; a guest has none. A new one joins them through the cache. */
export function useSavedAddresses(options?: Parameters<typeof useAddressQuery>[0]) {
  const { isLoggedIn } = useConsumer();
  const { data, loading, error, refetch } = useAddressQuery({
    skip: !isLoggedIn,
    notifyOnNetworkStatusChange: true,
    ...options,
  });
  // A query whose refresh fails keeps what it had before, and misses a change made just then.
  const newest = useLocal(ADDRESSES_QUERY, { skip: !data });
  const addresses = (newest ?? data)?.address_list?.addresses ?? [];
  return {
    addresses,
    isFetched: Boolean(data) || !loading,
    showAddNew: addresses.length < MAX_ADDRESSES,
    refetch,
    /** Given while there's nothing to show but a failure. */
    onRetry: error && !data && !loading ? refetch : undefined,
  };
}
