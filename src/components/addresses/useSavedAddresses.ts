import { useAddressQuery } from '@/api';
import { useConsumer } from '@/state/consumer/ConsumerContext';

const MAX_ADDRESSES = 10;

/** Apollo would share the answer of an equal request under way, which may have left before the last change. */
export const ownRequest = { queryDeduplication: false };

/** The shopper's saved addresses; a guest has none. A new one joins them through the cache. */
export function useSavedAddresses(options?: Parameters<typeof useAddressQuery>[0]) {
  const { isLoggedIn } = useConsumer();
  const { data, loading, error, refetch } = useAddressQuery({
    skip: !isLoggedIn,
    notifyOnNetworkStatusChange: true,
    context: ownRequest,
    ...options,
  });
  const addresses = data?.address_list?.addresses ?? [];
  return {
    addresses,
    isFetched: Boolean(data) || !loading,
    showAddNew: addresses.length < MAX_ADDRESSES,
    refetch,
    /** Given while there's nothing to show but a failure. */
    onRetry: error && !data && !loading ? refetch : undefined,
  };
}
