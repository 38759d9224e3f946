import { useEffect, useEffectEvent } from 'react';
import { sessionEvents } from '@/client/session';

/**
 * Runs the callback at the end of the session, to clear what mustn't outlive it: at once, even on a covered screen,
 * which doesn't render.
 */
export function useOnSessionEnd(callback: (end: 'logout' | 'expiry') => void) {
  const onEnd = useEffectEvent(callback);
  useEffect(() => {
    const subscription = sessionEvents.subscribe((event) => event !== 'login' && onEnd(event));
    return () => subscription.unsubscribe();
  }, []);
}
