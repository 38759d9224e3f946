import type { View } from 'react-native';

/**
 * Tells at once, and whenever it changes, whether a place is in the window or less than `reach` of its heights away,
 * how high it is, and whether it begins below the window. Gives the function that ends it.
 */
export type WatchPlace = (
  place: View,
  reach: number,
  tell: (isNear: boolean, height: number, isBelow: boolean) => void,
) => () => void;
