/*
 * Hands presses of Android's back button to a callback until the returned function is called.
 */
import { BackHandler } from 'react-native';
import type { TakeBackKey } from './types';

export const takeBackKey: TakeBackKey = (onPress) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress();
    // True marks the press as handled, so the default action doesn't follow.
    return true;
  });
  return () => subscription.remove();
};
