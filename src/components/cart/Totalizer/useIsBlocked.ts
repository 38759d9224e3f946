import { useConsumer } from '@/state/consumer/ConsumerContext';

/** The store sells nothing to this shopper. */
export function useIsBlocked() {
  const { favoriteStore, consumerData } = useConsumer();
  return Boolean(favoriteStore?.blockSuspiciousUsers && consumerData?.isSuspicious);
}
