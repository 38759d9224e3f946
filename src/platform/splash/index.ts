import * as SplashScreen from 'expo-splash-screen';
import type { HideSystemSplash } from './types';

/** Before the first frame, with which it would go. */
export function holdSystemSplash() {
  SplashScreen.setOptions({ fade: true, duration: 250 });
  void SplashScreen.preventAutoHideAsync();
}

export const hideSystemSplash: HideSystemSplash = () => SplashScreen.hide();
