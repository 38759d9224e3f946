import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/hooks/useReducedMotion';

/** The share of its room that the stepper's bar takes. One that is there from the start doesn't move. */
export function useAnimation(isOpen: boolean, opensAtOnce: boolean, onClosed: () => void) {
  const isStill = useReducedMotion();
  const [share] = useState(() => new Animated.Value(opensAtOnce ? 1 : 0));
  const target = useRef(opensAtOnce);

  useEffect(() => {
    if (target.current === isOpen) return;
    target.current = isOpen;
    const toValue = isOpen ? 1 : 0;
    // The native driver can't animate widths.
    const motion = isStill
      ? Animated.timing(share, { toValue, duration: 0, useNativeDriver: false })
      : Animated.spring(share, { toValue, speed: 30, overshootClamping: true, useNativeDriver: false });
    motion.start(({ finished }) => finished && !isOpen && onClosed());
  }, [isOpen, isStill, share, onClosed]);
  useEffect(() => () => share.stopAnimation(), [share]);

  return share;
}
