import type { ViewProps } from 'react-native';

export interface GradientProps extends Pick<ViewProps, 'style' | 'children'> {
  /** From top to bottom. */
  colors: readonly [string, string, ...string[]];
  /** Where each of them stands, from 0 to 1; evenly apart without. */
  locations?: readonly [number, number, ...number[]];
}
