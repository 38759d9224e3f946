/*
 * Draws the result of an action in one animation of a single `progress` value that runs up to 2.
 * Up to 1 the coloured screen slides up and fades in; from 1 to 2 the icon fades in and grows.
 */
import { Animated, Easing, StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useTiming } from '@/hooks/useTiming';

/**
 * The paths are drawn in the 120 by 120 `viewBox`, inside the circle around (60, 60). The keys are
 * also the types that the component accepts.
 */
const results = {
  success: { color: '#21C25E', path: 'M36 62 L54 80 L86 44' },
  error: { color: '#F61F1F', path: 'M42 42 L78 78 M78 42 L42 78' },
};

const SIZE = 180;

/**
 * Fast at first, then slower: half the progress is made in about a fifth of the time, so the slide
 * is much quicker than the icon's growth.
 */
const easing = Easing.out(Easing.cubic);

/** A full screen that shows success or failure by its colour and icon: it slides in, then the icon grows. */
export function ResultOverlay({ type }: { type: keyof typeof results }) {
  const { color, path } = results[type];
  const progress = useTiming(2, { duration: 600, easing });

  // Without the clamp, each range would run on past its end: at progress 2, `translateY` would be
  // -400 and the screen would have left at the top.
  const interpolate = (inputRange: number[], outputRange: number[]) =>
    progress.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return (
    <Animated.View
      testID={`${type}Overlay`}
      style={[
        styles.screen,
        {
          backgroundColor: color,
          transform: [{ translateY: interpolate([0, 1], [400, 0]) }],
          opacity: interpolate([0, 0.5], [0, 1]),
        },
      ]}
    >
      <Animated.View
        style={{ opacity: interpolate([1, 1.5], [0, 1]), transform: [{ scale: interpolate([1, 2], [0.6, 1]) }] }}
      >
        <Svg width={SIZE} height={SIZE} viewBox="0 0 120 120">
          <Circle cx={60} cy={60} r={54} stroke="white" strokeWidth={5} fill="none" />
          <Path d={path} stroke="white" strokeWidth={9} strokeLinecap="round" strokeLinejoin="round" fill="none" />
        </Svg>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
