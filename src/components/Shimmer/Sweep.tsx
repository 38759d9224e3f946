import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { AccessibilityInfo, Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { CYCLE, SWEEP } from './clock';

export interface SweepProps {
  /** From left to right. */
  colors: readonly [string, string, string];
  /** Of the box, where it's known. */
  width?: number;
  delay: number;
}

// All placeholders share one clock: they move in step, and a screen full of them costs one animation.
const clock = new Animated.Value(0);
const turn = Animated.timing(clock, { toValue: 1, duration: CYCLE, easing: Easing.linear, useNativeDriver: true });
const turning = Animated.loop(turn);
let watchers = 0;

async function start() {
  const isStill = await AccessibilityInfo.isReduceMotionEnabled();
  if (watchers && !isStill) turning.start();
}

/** It runs while somebody watches. Gives the function that ends the watch. */
function watchClock() {
  if (++watchers === 1) void start();
  return () => {
    if (--watchers === 0) turning.reset();
  };
}

/** A band that crosses its parent in each cycle, and stays away where the system asks for little motion. */
export function Sweep({ colors, width, delay }: SweepProps) {
  const window = useWindowDimensions();
  useEffect(() => watchClock(), []);

  const reach = width ?? window.width;
  const translateX = clock.interpolate({
    inputRange: [delay / CYCLE, (delay + SWEEP) / CYCLE],
    outputRange: [-reach, reach],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
      <LinearGradient colors={colors} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={{ flex: 1 }} />
    </Animated.View>
  );
}
