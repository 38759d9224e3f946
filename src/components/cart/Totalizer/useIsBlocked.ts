import { useConsumer } from '@/state/consumer/ConsumerContext';

/** Returns whether the store refuses to sell to this shopper. */
export function useIsBlocked() {
  const { favoriteStore, consumerData } = useConsumer();
  return Boolean(favoriteStore?.blockSuspiciousUsers && consumerData?.isSuspicious);
}
