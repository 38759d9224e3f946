import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect } from 'react';
import type { SignsProps } from './Signs';

/**
 * iOS 27 no longer heeds React Native's `StatusBar`, but the native screen that shows, of which a tab is a part. Above
 * a sheet, on black, the system itself makes the signs white.
 */
export function Signs({ areDark }: SignsProps) {
  const screen = use(NavigationContext)?.getParent('MainStack' as never);
  useLayoutEffect(() => screen?.setOptions({ statusBarStyle: areDark ? 'dark' : 'light' }), [screen, areDark]);
  return null;
}
