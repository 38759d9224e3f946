/*
 * Drives a progress value between 0 and 1 and reports whether the content still has to be drawn.
 * Showing sets isDrawn at once, while hiding clears it only after the animation has run to its
 * end.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@/hooks/useReducedMotion';

/** Lets something come and go: it stays drawn until it has left. */
export function useAppearance(isShown: boolean) {
  const isStill = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  const [isDrawn, setIsDrawn] = useState(isShown);
  if (isShown && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: isStill ? 0 : 200,
      useNativeDriver: false,
    });
    // A stopped run reports finished as false, so showing again midway doesn't remove the content.
    run.start(({ finished }) => finished && !isShown && setIsDrawn(false));
    return () => run.stop();
  }, [progress, isShown, isStill]);

  return { progress, isDrawn };
}
