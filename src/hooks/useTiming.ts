import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { useNativeDriver } from '@/utils/nativeDriver';
import { useReducedMotion } from './useReducedMotion';

interface TimingOptions {
  duration: number;
  /** Create it once, outside the component: another function restarts the animation. */
  easing?: EasingFunction;
  /** For widths and heights, which the native driver can't animate. */
  movesLayout?: boolean;
}

/** An `Animated.Value` that moves from 0 to its target, and on to each new one. With reduced motion it jumps there. */
export function useTiming(toValue: number, { duration, easing, movesLayout = false }: TimingOptions) {
  const reduceMotion = useReducedMotion();
  const [value] = useState(() => new Animated.Value(reduceMotion ? toValue : 0));

  useEffect(() => {
    const animation = Animated.timing(value, {
      toValue,
      duration: reduceMotion ? 0 : duration,
      easing,
      useNativeDriver: useNativeDriver && !movesLayout,
    });
    animation.start();
    return () => animation.stop();
  }, [value, toValue, duration, easing, movesLayout, reduceMotion]);

  return value;
}
