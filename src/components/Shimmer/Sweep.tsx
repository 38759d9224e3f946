import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { AccessibilityInfo, Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { CYCLE, SWEEP } from './clock';

export interface SweepProps {
  /** From left to right. */
  colors: readonly [string, string, string];
  /** The width of the box, if it's known. */
  width?: number;
  delay: number;
}

// All placeholders share one clock: they move in step, and a screen full of them costs one animation.
const clock = new Animated.Value(0);
const cycle = Animated.timing(clock, { toValue: 1, duration: CYCLE, easing: Easing.linear, useNativeDriver: true });
const animation = Animated.loop(cycle);
let sweepCount = 0;

async function start() {
  const reduceMotion = await AccessibilityInfo.isReduceMotionEnabled();
  if (sweepCount && !reduceMotion) animation.start();
}

/** Runs the clock while any placeholder is mounted. Returns a function to call when this one unmounts. */
function runClock() {
  if (++sweepCount === 1) void start();
  return () => {
    if (--sweepCount === 0) animation.reset();
  };
}

/** A band that crosses its parent in each cycle, unless the system asks for reduced motion. */
export function Sweep({ colors, width, delay }: SweepProps) {
  const window = useWindowDimensions();
  useEffect(() => runClock(), []);

  const distance = width ?? window.width;
  const translateX = clock.interpolate({
    inputRange: [delay / CYCLE, (delay + SWEEP) / CYCLE],
    outputRange: [-distance, distance],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
      <LinearGradient colors={colors} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={{ flex: 1 }} />
    </Animated.View>
  );
}
