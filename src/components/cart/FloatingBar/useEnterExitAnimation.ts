/*
 * Couples mounting to an animation: a component mounts before it fades in and unmounts after it
 * has faded out. The caller applies progress to its styles and renders nothing once isMounted is
 * false.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/hooks/useReducedMotion';

/** Animates a component in and out. It stays mounted until it has disappeared. */
export function useEnterExitAnimation(isShown: boolean) {
  const reduceMotion = useReducedMotion();
  // Starts at 0 even if shown from the beginning, so the first appearance is animated too.
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isShown);
  if (isShown && !isMounted) setIsMounted(true);

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: reduceMotion ? 0 : 200,
      useNativeDriver: false,
    });
    animation.start(({ finished }) => finished && !isShown && setIsMounted(false));
    // Stopping ends the old run with finished false, so an interrupted exit can't unmount a
    // component that's shown again.
    return () => animation.stop();
  }, [progress, isShown, reduceMotion]);

  return { progress, isMounted };
}
