import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { Emitter } from '@/utils/emitter';
import { useNavigator } from './useNavigator';
import { useOnEvent } from './useOnEvent';
import { useOnFocus } from './useOnFocus';

/** For screens that require a login: opens it once, and leaves the screen if the shopper comes back without one. */
export function useRedirectToLogin() {
  const { isLoggedIn } = useConsumer();
  const navigation = useNavigation();
  const { navigate, back } = useNavigator();
  const hasRedirected = useRef(false);

  // Declining counts for the screens beneath too: otherwise each step of a checkout would ask again.
  useOnEvent('onLoginDeclined', () => {
    hasRedirected.current = true;
  });
  useOnFocus(() => {
    if (isLoggedIn) {
      // If the session ends on this screen, the login opens again.
      hasRedirected.current = false;
    } else if (hasRedirected.current) {
      Emitter.emit('onLoginDeclined');
      if (navigation.canGoBack()) back();
      // On a tab there may be no way back: Back never leads to a home that would first ask for a store.
      else navigate('tab_menu', { screen: 'tab_more' });
    } else {
      hasRedirected.current = true;
      navigate('auth', { redirecting: true });
    }
  }, [isLoggedIn]);
}
