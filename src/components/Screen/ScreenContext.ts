import { requiredContext } from '@/utils/requiredContext';

interface ScreenContextValue {
  /** Whether the screen's `Intersect` has scrolled into view. */
  isIntersecting: boolean;
  /** Sets how far down in the content the `Intersect` is. */
  onIntersectionPointChanged: (y: number) => void;
}

export const [ScreenContext, useScreen] = requiredContext<ScreenContextValue>('ScreenProvider');
