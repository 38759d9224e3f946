import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/hooks/useReducedMotion';

/**
 * Animates the width of the stepper's bar. Returns its `flexGrow`, from 0 (closed) to 1. With `startsOpen`, there's no
 * opening animation.
 */
export function useAnimation(isOpen: boolean, startsOpen: boolean, onClosed: () => void) {
  const reduceMotion = useReducedMotion();
  const [openProgress] = useState(() => new Animated.Value(startsOpen ? 1 : 0));
  const target = useRef(startsOpen);

  useEffect(() => {
    if (target.current === isOpen) return;
    target.current = isOpen;
    const toValue = isOpen ? 1 : 0;
    // The native driver can't animate widths.
    const animation = reduceMotion
      ? Animated.timing(openProgress, { toValue, duration: 0, useNativeDriver: false })
      : Animated.spring(openProgress, { toValue, speed: 30, overshootClamping: true, useNativeDriver: false });
    animation.start(({ finished }) => finished && !isOpen && onClosed());
  }, [isOpen, reduceMotion, openProgress, onClosed]);
  useEffect(() => () => openProgress.stopAnimation(), [openProgress]);

  return openProgress;
}
