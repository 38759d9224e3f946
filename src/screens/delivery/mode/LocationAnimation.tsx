/*
 * Plays a seven-second loop driven by a single animated value that runs from 0 to 1.
 * Interpolations of that value give the map's scale and opacity, the drawn part of the route and
 * the pin's position, so they can't drift apart. The drawn path and the pin's movement share one
 * table of corners. The loop runs only while the screen is focused and motion isn't reduced.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { Container } from '@/components/Container/Container';
import { useReducedMotion } from '@/hooks/useReducedMotion';

const SIZE = 240;
const PIN = { width: 32, height: 44 };

const [GREY, ORANGE, GREEN, BLUE] = ['#dfe3e8', '#ffd9a8', '#bfe3b4', '#b9defa'];
/**
 * A block starts at 22 + 52 × index and is 40 wide, which leaves streets of 12 centred on 68, 120
 * and 172, the coordinates that `corners` uses.
 */
const blocks = [
  [GREY, GREEN, GREY, ORANGE],
  [ORANGE, GREY, GREY, GREY],
  [GREY, GREY, GREEN, BLUE],
  [GREEN, GREY, BLUE, BLUE],
];

/** The corners of the pin's route, and the point of the loop, from 0 to 1, at which it passes each. */
const corners = {
  x: [68, 68, 120, 120, 172, 172, 68],
  y: [172, 68, 68, 120, 120, 172, 172],
  at: [0.15, 0.325, 0.4125, 0.5, 0.5875, 0.675, 0.85],
};
/**
 * Gives `M68 172L68 68L120 68` and so on, ending at `68 172`, where the route began.
 */
const ROUTE = `M${corners.x.map((x, index) => `${x} ${corners.y[index]}`).join('L')}`;
/**
 * The sum of the sides: 104 + 52 + 52 + 52 + 52 + 104. It has to change with `corners`, and so do
 * the times: a side of 104 takes 0.175 and one of 52 takes 0.0875, so the pin keeps pace with the
 * line.
 */
const ROUTE_LENGTH = 416;

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** A map unfolds, a pin drops onto it and follows a route. */
export function LocationAnimation() {
  // With reduced motion the picture stays at this value: the map is open and the pin is about
  // halfway between x 120 and 172, at y 120.
  const [time] = useState(() => new Animated.Value(0.55));
  const reduceMotion = useReducedMotion();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (reduceMotion || !isFocused) return;
    time.setValue(0);
    // The native driver can't animate `strokeDashoffset`.
    const timing = { toValue: 1, duration: 7000, easing: Easing.linear, useNativeDriver: false };
    const loop = Animated.loop(Animated.timing(time, timing));
    loop.start();
    return () => loop.stop();
  }, [time, reduceMotion, isFocused]);

  // Clamping holds the end values outside the range: the pin's x stays at 68 until 0.15, for
  // example.
  const interpolate = (inputRange: number[], outputRange: number[]) =>
    time.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // The pin falls from y 40 to 172 between 0.05 and 0.11, then rests until the route starts at
  // 0.15.
  const pin = {
    opacity: interpolate([0.05, 0.08, 0.96, 1], [0, 1, 1, 0]),
    transform: [
      { translateX: interpolate(corners.at, corners.x) },
      { translateY: interpolate([0.05, 0.11, ...corners.at], [40, corners.y[0]!, ...corners.y]) },
    ],
  };

  return (
    <Container aria-hidden size={SIZE}>
      <Animated.View
        style={{ opacity: interpolate([0.96, 1], [1, 0]), transform: [{ scale: interpolate([0, 0.05], [0.4, 1]) }] }}
      >
        <Svg width={SIZE} height={SIZE}>
          <Rect x={12} y={12} width={216} height={216} rx={20} fill="#f4f6f8" />
          {blocks.flatMap((fills, row) =>
            fills.map((fill, column) => (
              <Rect key={`${row} ${column}`} x={22 + column * 52} y={22 + row * 52} {...BLOCK} fill={fill} />
            )),
          )}
          <AnimatedPath
            d={ROUTE}
            fill="none"
            stroke="#4db3f2"
            strokeWidth={5}
            strokeLinejoin="round"
            strokeDasharray={ROUTE_LENGTH}
            strokeDashoffset={interpolate([0.15, 0.85], [ROUTE_LENGTH, 0])}
          />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.pin, pin]}>
        <Svg {...PIN}>
          <Path d="M16 44C6 31 0 24 0 16a16 16 0 0 1 32 0c0 8-6 15-16 28z" fill="#e5484d" />
          <Circle cx={16} cy={16} r={6} fill="white" />
        </Svg>
      </Animated.View>
    </Container>
  );
}

const BLOCK = { width: 40, height: 40, rx: 8 };
/**
 * Shifts the pin by half its width and its full height, so that its tip, not its corner, lies on
 * the translated point.
 */
const styles = StyleSheet.create({ pin: { position: 'absolute', left: -PIN.width / 2, top: -PIN.height } });
