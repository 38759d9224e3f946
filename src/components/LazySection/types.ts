import type { View } from 'react-native';

/**
 * Reports whether a view is in the viewport or less than `margin` viewport heights away, how high it is, and whether it
 * starts below the viewport: first at once, then whenever the shopper may have scrolled it near or away. Returns a
 * function that stops it.
 */
export type WatchViewport = (
  view: View,
  margin: number,
  onChange: (isNear: boolean, height: number, isBelow: boolean) => void,
) => () => void;
