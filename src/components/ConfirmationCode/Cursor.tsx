/*
 * Draws a thin bar whose opacity loops between 1 and 0 while it is mounted, or stays at 1 if
 * motion is reduced.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useTheme } from '@/theme';
import { useNativeDriver } from '@/utils/nativeDriver';

const fade = { duration: 150, useNativeDriver };

/** Blinks where the next digit goes. */
export function Cursor() {
  const { colors } = useTheme();
  const reduceMotion = useReducedMotion();
  // Created once, so that re-renders keep the value that the running loop animates.
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (reduceMotion) return;
    const blink = Animated.loop(
      Animated.sequence([
        Animated.timing(opacity, { toValue: 0, delay: 350, ...fade }),
        Animated.timing(opacity, { toValue: 1, delay: 350, ...fade }),
      ]),
    );
    blink.start();
    return () => {
      blink.stop();
      // Stopping leaves the opacity where it was, which could be 0 when reduced motion turns on
      // mid-blink.
      opacity.setValue(1);
    };
  }, [reduceMotion, opacity]);

  return <Animated.View style={{ width: 2, height: 28, backgroundColor: colors.gray[800], opacity }} />;
}
