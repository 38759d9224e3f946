import { useEffect, useEffectEvent } from 'react';
import { shopperChanges } from '@/client/session';

/** For what no screen may keep: it's called at once, also where the screen is covered and so isn't drawn. */
export function useOnSessionEnd(forget: (end: 'logout' | 'expiry') => void) {
  const onEnd = useEffectEvent(forget);
  useEffect(() => {
    const changes = shopperChanges.subscribe((change) => change !== 'login' && onEnd(change));
    return () => changes.unsubscribe();
  }, []);
}
