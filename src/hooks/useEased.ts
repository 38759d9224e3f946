import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { useNativeDriver } from '@/utils/nativeDriver';
import { useReducedMotion } from './useReducedMotion';

interface Movement {
  duration: number;
  /** Made once, outside the component: another one starts the movement anew. */
  easing?: EasingFunction;
  /** For widths and heights, which the native driver can't animate. */
  movesLayout?: boolean;
}

/** A value that moves from 0 to its target, and on to each new one. With reduced motion it's there at once. */
export function useEased(toValue: number, { duration, easing, movesLayout = false }: Movement) {
  const isStill = useReducedMotion();
  const [value] = useState(() => new Animated.Value(isStill ? toValue : 0));

  useEffect(() => {
    const run = Animated.timing(value, {
      toValue,
      duration: isStill ? 0 : duration,
      easing,
      useNativeDriver: useNativeDriver && !movesLayout,
    });
    run.start();
    return () => run.stop();
  }, [value, toValue, duration, easing, movesLayout, isStill]);

  return value;
}
