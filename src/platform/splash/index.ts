import * as SplashScreen from 'expo-splash-screen';
import type { HideSystemSplash } from './types';

/** Call it before the first frame, which would hide the system's splash screen. */
export function holdSystemSplash() {
  SplashScreen.setOptions({ fade: true, duration: 250 });
  void SplashScreen.preventAutoHideAsync();
}

export const hideSystemSplash: HideSystemSplash = () => SplashScreen.hide();
