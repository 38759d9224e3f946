import type { View } from 'react-native';

/**
 * Tells at once, and whenever it changes, whether a place is in the window or less than a window's height away, and how
 * high it is. Gives the function that ends it.
 */
export type WatchPlace = (place: View, tell: (isNear: boolean, height: number) => void) => () => void;
