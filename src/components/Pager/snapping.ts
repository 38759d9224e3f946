import type { ViewStyle } from 'react-native';

/** Phones snap by the props of their scroll view. */
export const snapping: Record<'scroller' | 'page', ViewStyle> = { scroller: {}, page: {} };
