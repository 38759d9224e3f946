import * as SplashScreen from 'expo-splash-screen';
import { Platform } from 'react-native';
import type { HideSystemSplash } from './types';

const setOptions = () => SplashScreen.setOptions({ fade: true, duration: 250 });

/** Call it before the first frame, which would hide the system's splash screen. */
export function holdSystemSplash() {
  setOptions();
  void SplashScreen.preventAutoHideAsync();
}

export const hideSystemSplash: HideSystemSplash = () => {
  // On Android 12 and 13, expo-splash-screen drops the listener that removes the splash once the shopper leaves the app.
  // This sets it again. Below Android 12, it would show another splash.
  if (Platform.OS === 'android' && Platform.Version >= 31) setOptions();
  SplashScreen.hide();
};
