import { requiredContext } from '@/utils/requiredContext';

interface ScreenContextValue {
  /** Whether the marked element has come into view. */
  isIntersecting: boolean;
  /** Takes how far down in the content the marked element stands. */
  onIntersectionPointChanged: (y: number) => void;
}

export const [ScreenContext, useScreen] = requiredContext<ScreenContextValue>('ScreenProvider');
