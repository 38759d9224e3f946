/*
 * Animates the cover's opacity to 0 once isFading is set; nothing here brings it back to 1.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';

export interface CoverProps extends ViewProps {
  isFading: boolean;
  /** The duration of the fade, in ms. */
  duration: number;
}

export function Cover({ isFading, duration, style, ...props }: CoverProps) {
  // Kept in state so that rerenders go on with the same value.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isFading) Animated.timing(opacity, { toValue: 0, duration, useNativeDriver: true }).start();
  }, [isFading, duration, opacity]);
  return <Animated.View {...props} style={[style, { opacity }]} />;
}
