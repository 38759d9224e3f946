import type { ViewProps } from 'react-native';

export interface GradientProps extends Pick<ViewProps, 'style' | 'children'> {
  /** From top to bottom. */
  colors: readonly [string, string, ...string[]];
  /** The position of each colour, from 0 to 1. By default they are evenly spaced. */
  locations?: readonly [number, number, ...number[]];
}
