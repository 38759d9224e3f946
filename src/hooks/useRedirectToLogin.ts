import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { Emitter } from '@/utils/emitter';
import { useNavigator } from './useNavigator';
import { useOnEvent } from './useOnEvent';
import { useOnFocus } from './useOnFocus';

/** For screens that need a login: sends the shopper there once, and leaves when they come back without one. */
export function useRedirectToLogin() {
  const { isLoggedIn } = useConsumer();
  const navigation = useNavigation();
  const { navigate, back } = useNavigator();
  const wasSent = useRef(false);

  // Declining counts for the screens beneath too: otherwise each step of a checkout would ask again.
  useOnEvent('onLoginDeclined', () => {
    wasSent.current = true;
  });
  useOnFocus(() => {
    if (isLoggedIn) {
      // If the session ends on this screen, it redirects again.
      wasSent.current = false;
    } else if (wasSent.current) {
      Emitter.emit('onLoginDeclined');
      if (navigation.canGoBack()) back();
      // From a tab, the only way back may be a home that asks for a store first.
      else navigate('tab_menu', { screen: 'tab_more' });
    } else {
      wasSent.current = true;
      navigate('auth', { redirecting: true });
    }
  }, [isLoggedIn]);
}
