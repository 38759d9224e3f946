import { useAddressQuery } from '@/api';
import { isInitialLoading, retryOf } from '@/client/queryProgress';
import { useConsumer } from '@/state/consumer/ConsumerContext';

const MAX_ADDRESSES = 10;

/** Prevents sharing the response of an identical request in flight, which may be older than the last change. */
export const noDeduplication = { queryDeduplication: false };

/** Fetches the shopper's saved addresses; a guest has none. New ones appear through the cache. */
export function useSavedAddresses(options?: Parameters<typeof useAddressQuery>[0]) {
  const { isLoggedIn } = useConsumer();
  const query = useAddressQuery({
    skip: !isLoggedIn,
    context: noDeduplication,
    ...options,
  });
  const addresses = query.data?.address_list?.addresses ?? [];
  return {
    addresses,
    isFetched: !isInitialLoading(query),
    showAddNew: addresses.length < MAX_ADDRESSES,
    refetch: query.refetch,
    /** Set if loading failed and there's nothing to show. */
    onRetry: retryOf(query),
  };
}
