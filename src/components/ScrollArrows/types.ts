import type { RefObject } from 'react';

export interface ScrollArrowsProps {
  /** The horizontal scroll view or list to scroll. */
  scroller: RefObject<{ getScrollableNode: () => any } | null>;
}
