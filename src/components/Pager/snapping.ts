import type { ViewStyle } from 'react-native';

/** On phones the props of the scroll view do the snapping. */
export const snapping: Record<'scroller' | 'page', ViewStyle> = { scroller: {}, page: {} };
