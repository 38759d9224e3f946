import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useIsStartupOver } from '@/hooks/useIsStartupOver';
import { watchViewport } from './watchViewport';

/** Postpones a section below the fold, and thus its requests, until start-up is over or the shopper scrolls there. */
export function BelowTheFold({ height, children }: { height: number; children: ReactNode }) {
  const view = useRef<View>(null);
  const [isReached, setIsReached] = useState(false);
  const isDue = useIsStartupOver() || isReached;

  useEffect(() => {
    if (!isDue && view.current) return watchViewport(view.current, 0, (isVisible) => isVisible && setIsReached(true));
  }, [isDue]);

  return isDue ? children : <View ref={view} style={{ height }} />;
}
