import { createContext, useContext } from 'react';

interface ScreenContextValue {
  /** Whether the marked element has come into view. */
  isIntersecting: boolean;
  /** Takes how far down in the content the marked element stands. */
  onIntersectionPointChanged: (y: number) => void;
}

export const ScreenContext = createContext<ScreenContextValue | null>(null);

export function useScreen() {
  const value = useContext(ScreenContext);
  if (!value) throw new Error('useScreen must be used within a ScreenProvider');
  return value;
}
