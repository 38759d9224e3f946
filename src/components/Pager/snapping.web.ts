import type { ViewStyle } from 'react-native';

export const snapping = {
  // Contained, so that a swipe at the first page doesn't leave the address.
  scroller: { scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' },
  page: { scrollSnapAlign: 'center', scrollSnapStop: 'always' },
} as Record<'scroller' | 'page', ViewStyle>;
