/*
 * Draws an open book once: a static shadow and cover, then four copies of one sheet stacked on
 * top. The sheet is drawn only on the right half of the frame, so a horizontal scale of -1 mirrors
 * it onto the left. A single progress value drives both turning sheets, each over its own part of
 * the run.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { useTiming } from '@/hooks/useTiming';

const frame = { width: '100%', height: '100%', viewBox: '0 0 160 160' } as const;
const RIGHT_SHEET = 'M80 50q24-14 56-8v70q-32-6-56 8z';
const RIGHT_LINES = 'M90 62q16-7 36-5M90 76q16-7 36-5M90 90q16-7 36-5M90 104q9-4 20-5';

const Sheet = () => (
  <Svg {...frame}>
    <Path d={RIGHT_SHEET} fill="#ffffff" stroke="#c9ced6" strokeWidth={1.5} strokeLinejoin="round" />
    <Path d={RIGHT_LINES} fill="none" stroke="#dfe3e8" strokeWidth={3} strokeLinecap="round" />
  </Svg>
);

/** An open book in which two pages turn, once. */
export function EmptyAnimation() {
  const progress = useTiming(1, { duration: 2700 });

  // Progress 0.05 to 0.5 turns one sheet and 0.5 to 0.95 the other; clamping holds it flat outside
  // its range. The earlier one comes last in the array, so it lies on top.
  const turning = (from: number) =>
    progress.interpolate({ inputRange: [from, from + 0.45], outputRange: [1, -1], extrapolate: 'clamp' });

  return (
    <View aria-hidden style={styles.book}>
      <Svg {...frame}>
        <Path d="M22 128h116q10 0 10 3t-10 3H22q-10 0-10-3t10-3" fill="#0000001a" />
        <Path d="M22 48h116q5 0 5 5v64q0 5-5 5H90q-10 7-20 0H22q-5 0-5-5V53q0-5 5-5" fill="#5b6b82" />
      </Svg>
      {[-1, 1, turning(0.5), turning(0.05)].map((scaleX, index) => (
        <Animated.View key={index} style={[StyleSheet.absoluteFill, { transform: [{ scaleX }] }]}>
          <Sheet />
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ book: { width: '80%', maxWidth: 280, aspectRatio: 1 } });
