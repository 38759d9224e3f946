import { useEffect, useEffectEvent } from 'react';
import { sessionEvents } from '@/client/session';

/**
 * For clearing what mustn't outlive the session. It's called at once, even on a covered screen, which doesn't render.
 */
export function useOnSessionEnd(forget: (end: 'logout' | 'expiry') => void) {
  const onEnd = useEffectEvent(forget);
  useEffect(() => {
    const changes = sessionEvents.subscribe((change) => change !== 'login' && onEnd(change));
    return () => changes.unsubscribe();
  }, []);
}
