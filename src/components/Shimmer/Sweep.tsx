import { useEffect } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform } from 'react-native';

export const SWEEP = 1000;
/** By how much the later parts of a row follow the first. */
export const LAG = 400;
export const CYCLE = SWEEP + LAG;

// Browsers have no native driver, and a loop that asks for it there runs only once.
const useNativeDriver = Platform.OS !== 'web';

// All placeholders share one clock: they move in step, and a screen full of them costs one animation.
const clock = new Animated.Value(0);
const turn = Animated.timing(clock, { toValue: 1, duration: CYCLE, easing: Easing.linear, useNativeDriver });
const turning = Animated.loop(turn);
let watchers = 0;

async function start() {
  const isStill = await AccessibilityInfo.isReduceMotionEnabled();
  if (watchers && !isStill) turning.start();
}

/** Runs from 0 to 1 in each cycle while any placeholder shows, and stands still where the system asks for little motion. */
export function useShimmerClock() {
  useEffect(() => {
    if (++watchers === 1) void start();
    return () => {
      if (--watchers === 0) turning.reset();
    };
  }, []);
  return clock;
}
