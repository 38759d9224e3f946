import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect } from 'react';
import type { StatusBarIconsProps } from './StatusBarIcons';

/**
 * iOS 27 ignores React Native's `StatusBar`, so this sets an option of the native screen. For a tab, that's the screen
 * of the main stack that contains the tabs. Above a modal sheet, on black, the system itself turns the icons white.
 */
export function StatusBarIcons({ isDark }: StatusBarIconsProps) {
  const screen = use(NavigationContext)?.getParent('MainStack' as never);
  useLayoutEffect(() => screen?.setOptions({ statusBarStyle: isDark ? 'dark' : 'light' }), [screen, isDark]);
  return null;
}
