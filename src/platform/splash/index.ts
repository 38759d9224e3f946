import * as SplashScreen from 'expo-splash-screen';
import type { HideSystemSplash } from './types';

/** To be called before the first frame, which would hide the system's splash. */
export function holdSystemSplash() {
  SplashScreen.setOptions({ fade: true, duration: 250 });
  void SplashScreen.preventAutoHideAsync();
}

export const hideSystemSplash: HideSystemSplash = () => SplashScreen.hide();
