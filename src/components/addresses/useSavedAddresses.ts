import { useAddressQuery } from '@/api';
import { isAwaited, retryOf } from '@/client/queryProgress';
import { useConsumer } from '@/state/consumer/ConsumerContext';

const MAX_ADDRESSES = 10;

/** Apollo would share the answer of an equal request under way, which may have left before the last change. */
export const ownRequest = { queryDeduplication: false };

/** The shopper's saved addresses; a guest has none. A new one joins them through the cache. */
export function useSavedAddresses(options?: Parameters<typeof useAddressQuery>[0]) {
  const { isLoggedIn } = useConsumer();
  const query = useAddressQuery({
    skip: !isLoggedIn,
    context: ownRequest,
    ...options,
  });
  const addresses = query.data?.address_list?.addresses ?? [];
  return {
    addresses,
    isFetched: !isAwaited(query),
    showAddNew: addresses.length < MAX_ADDRESSES,
    refetch: query.refetch,
    /** Given while there's nothing to show but a failure. */
    onRetry: retryOf(query),
  };
}
