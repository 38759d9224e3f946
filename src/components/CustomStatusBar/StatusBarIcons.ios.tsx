import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect } from 'react';
import type { StatusBarIconsProps } from './StatusBarIcons';

/**
 * iOS 27 ignores React Native's `StatusBar`: the visible native screen decides, and a tab is only a part of one. Above
 * a sheet, on black, the system itself turns the icons white.
 */
export function StatusBarIcons({ isDark }: StatusBarIconsProps) {
  const screen = use(NavigationContext)?.getParent('MainStack' as never);
  useLayoutEffect(() => screen?.setOptions({ statusBarStyle: isDark ? 'dark' : 'light' }), [screen, isDark]);
  return null;
}
