import type { RefObject } from 'react';

export interface ScrollArrowsProps {
  /** The horizontal scroll view or list that they move. */
  scroller: RefObject<{ getScrollableNode: () => any } | null>;
}
