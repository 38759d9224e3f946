import { requiredContext } from '@/utils/requiredContext';

interface ScreenContextValue {
  /** Whether the shopper has scrolled down to the screen's `Intersect`. */
  isIntersecting: boolean;
  /** Sets how far down in the content the `Intersect` is. */
  onIntersectionPointChanged: (y: number) => void;
}

export const [ScreenContext, useScreen] = requiredContext<ScreenContextValue>('ScreenProvider');
