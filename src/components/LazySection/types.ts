import type { View } from 'react-native';

/**
 * Reports at once, and whenever it changes, whether a view is in the viewport or less than `reach` viewport heights
 * away, how high it is, and whether it starts below the viewport. Returns a function that stops it.
 */
export type WatchViewport = (
  view: View,
  reach: number,
  onChange: (isNear: boolean, height: number, isBelow: boolean) => void,
) => () => void;
