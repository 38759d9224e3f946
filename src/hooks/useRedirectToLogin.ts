import { useRef } from 'react';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useNavigator } from './useNavigator';
import { useOnFocus } from './useOnFocus';

/** For screens that need a login: sends the shopper there once, and leaves when they come back without one. */
export function useRedirectToLogin() {
  const { isLoggedIn } = useConsumer();
  const { navigate, back } = useNavigator();
  const wasSent = useRef(false);

  useOnFocus(() => {
    if (isLoggedIn) {
      // Her session may end on this screen.
      wasSent.current = false;
    } else if (wasSent.current) {
      back();
    } else {
      wasSent.current = true;
      navigate('auth', { redirecting: true });
    }
  }, [isLoggedIn]);
}
