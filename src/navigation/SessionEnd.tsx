import { useLoginPrompt } from '@/components/consumer/LoginGate/useLoginPrompt';
import { useOnEvent } from '@/hooks/useOnEvent';
import { navigationRef } from './navigationRef';
import { routeNamed } from './routerMap';

/**
 * Asks the shopper to log in again if the session ends during something that they do. The back end may end it at any
 * time.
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
