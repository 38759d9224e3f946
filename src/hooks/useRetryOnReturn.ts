import { useEffect, useEffectEvent } from 'react';
import { useConnection } from '@/state/connection/ConnectionContext';
import { useOnForeground } from './useOnForeground';

/**
 * Retries what failed when the shopper returns to the app or the network comes back, even if it failed with a response:
 * nothing else would retry that.
 */
export function useRetryOnReturn(hasFailed: boolean, retry: () => void) {
  const { isOnline } = useConnection();
  const retryIfOnline = () => {
    if (hasFailed && isOnline) retry();
  };
  useOnForeground(retryIfOnline);
  const onNetworkChange = useEffectEvent(retryIfOnline);
  useEffect(() => onNetworkChange(), [isOnline]);
}
