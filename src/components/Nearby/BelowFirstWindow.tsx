import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useIsRushOver } from '@/hooks/useIsRushOver';
import { watchPlace } from './watchPlace';

/** For a section that asks for its own data: at the app's start it waits its turn, unless the window reaches it. */
export function BelowFirstWindow({ height, children }: { height: number; children: ReactNode }) {
  const place = useRef<View>(null);
  const [isReached, setIsReached] = useState(false);
  const isDue = useIsRushOver() || isReached;

  useEffect(() => {
    if (!isDue && place.current) return watchPlace(place.current, 0, (isIn) => isIn && setIsReached(true));
  }, [isDue]);

  return isDue ? children : <View ref={place} style={{ height }} />;
}
