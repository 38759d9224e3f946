import { useLoginQuestion } from '@/components/consumer/LoginGate/useLoginQuestion';
import { useOnEvent } from '@/hooks/useOnEvent';
import { navigationRef } from './navigationRef';
import { routeNamed } from './routerMap';

/** Tells whoever pressed something that her session has ended, which the back end may do at any time. */
export function SessionEnd() {
  const askForLogin = useLoginQuestion();
  useOnEvent('onSessionEnd', () => {
    // Later, because a screen that needs a login leads there by itself with React's next render.
    setTimeout(() => {
      if (!routeNamed(navigationRef.current?.getCurrentRoute()?.name ?? '')?.isLogin) askForLogin();
    });
  });
  return null;
}
