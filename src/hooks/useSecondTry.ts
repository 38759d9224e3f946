import { useEffect, useEffectEvent } from 'react';
import { useConnection } from '@/state/connection/ConnectionContext';
import { useOnForeground } from './useOnForeground';

/**
 * Asks again for what failed when the shopper comes back to the app or the network returns. A failed answer alone
 * doesn't: it would repeat itself without an end.
 */
export function useSecondTry(hasFailed: boolean, askAgain: () => void) {
  const { isOnline } = useConnection();
  const tryAgain = () => {
    if (hasFailed && isOnline) askAgain();
  };
  useOnForeground(tryAgain);
  const onNetworkChange = useEffectEvent(tryAgain);
  useEffect(() => onNetworkChange(), [isOnline]);
}
