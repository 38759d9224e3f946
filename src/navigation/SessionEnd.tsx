import { useLoginPrompt } from '@/components/consumer/LoginGate/useLoginPrompt';
import { useOnEvent } from '@/hooks/useOnEvent';
import { navigationRef } from './navigationRef';
import { routeNamed } from './routerMap';

/**
 * Asks the shopper to log in again when a change of theirs fails because the session has ended. The back end may end it
 * at any time.
 */
export function SessionEnd() {
  const promptLogin = useLoginPrompt();
  useOnEvent('onSessionEnd', () => {
    // Deferred, because a screen that needs a login redirects there by itself in the next render.
    setTimeout(() => {
      if (!routeNamed(navigationRef.current?.getCurrentRoute()?.name ?? '')?.isLogin) promptLogin();
    });
  });
  return null;
}
