/*
 * Draws a bag and its shadow as two SVGs, each in its own animated view. One value running between
 * 0 and 1 drives both, so the shadow shrinks exactly while the bag rises. An effect keeps that
 * value looping, unless reduced motion is on: then it stays at 0 and the bag rests at its lowest
 * point.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useTheme } from '@/theme';
import { useNativeDriver } from '@/utils/nativeDriver';

/** An empty shopping bag that floats a little above its shadow. */
export function EmptyBag() {
  const { gray, client } = useTheme().colors;
  const reduceMotion = useReducedMotion();
  // Created once by the initializer, so that each render interpolates the same value that the
  // running loop changes.
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (reduceMotion) return;
    const move = (toValue: number) =>
      Animated.timing(height, { toValue, duration: 1600, easing: Easing.inOut(Easing.sin), useNativeDriver });
    // A round takes 3.2 seconds, half of it up and half down. It ends at 0, where the next one
    // begins, so nothing jumps.
    const floating = Animated.loop(Animated.sequence([move(1), move(0)]));
    floating.start();
    // Unlike `stop`, this also puts the value back to 0, so turning on reduced motion doesn't
    // leave the bag in mid-air.
    return () => floating.reset();
  }, [height, reduceMotion]);

  // Halfway, at 0.5, the bag is 6 up and the shadow has 0.9 of its size.
  const translateY = height.interpolate({ inputRange: [0, 1], outputRange: [0, -12] });
  const scale = height.interpolate({ inputRange: [0, 1], outputRange: [1, 0.8] });
  return (
    <>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <Svg width={130} height={150} viewBox="0 0 130 150">
          <Path
            d="M42 48 V34 a23 23 0 0 1 46 0 V48"
            stroke={gray[400]}
            strokeWidth={7}
            fill="none"
            strokeLinecap="round"
          />
          <Path d="M18 44 H112 L120 138 a8 8 0 0 1 -8 9 H18 a8 8 0 0 1 -8 -9 Z" fill={gray[200]} />
          <Path d="M18 44 H112 L113.500 62 H16.500 Z" fill={client.primary.backgroundColor} opacity={0.85} />
          <Circle cx={48} cy={92} r={5} fill={gray[500]} />
          <Circle cx={82} cy={92} r={5} fill={gray[500]} />
          <Path d="M52 116 q13 -10 26 0" stroke={gray[500]} strokeWidth={5} fill="none" strokeLinecap="round" />
        </Svg>
      </Animated.View>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Svg width={120} height={16} viewBox="0 0 120 16">
          <Ellipse cx={60} cy={8} rx={54} ry={6} fill={gray[300]} />
        </Svg>
      </Animated.View>
    </>
  );
}
