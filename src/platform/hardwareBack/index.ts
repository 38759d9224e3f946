/*
 * Passes the hardware back button's presses to `onPress`.
 */
import { BackHandler } from 'react-native';
import type { HandleBackPress } from './types';

export const handleBackPress: HandleBackPress = (onPress) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress();
    // True keeps earlier listeners and the default action from running.
    return true;
  });
  return () => subscription.remove();
};
