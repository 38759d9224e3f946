import type { ViewStyle } from 'react-native';

export const snapping = {
  // `contain`, so that a swipe on the first page doesn't trigger the browser's Back.
  scroller: { scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' },
  page: { scrollSnapAlign: 'center', scrollSnapStop: 'always' },
} as Record<'scroller' | 'page', ViewStyle>;
