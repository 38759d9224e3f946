/*
 * Draws a faint full ring with a brighter arc turning on top of it, and tells screen readers that
 * something is loading. One animated value drives the turn.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { Container } from '@/components/Container/Container';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { translate } from '@/translations';
import { useNativeDriver } from '@/utils/nativeDriver';

const ROTATION_DURATION = 1000;
/**
 * The radius is half the size, which makes the square box a circle.
 */
const ring = { size: 84, borderRadius: 42, borderWidth: 7 } as const;
const color = 'client.secondary.backgroundColor';

/** About as large as the icon that replaces it once loading is done. */
export function LoadingSpinner() {
  const reduceMotion = useReducedMotion();
  const [rotation] = useState(() => new Animated.Value(0));

  // With reduced motion no loop starts, and the arc stands still. If the setting is turned on
  // later, the cleanup ends the running loop and puts the arc back at its starting angle.
  useEffect(() => {
    if (reduceMotion) return;
    const animation = Animated.loop(
      Animated.timing(rotation, { toValue: 1, duration: ROTATION_DURATION, useNativeDriver }),
    );
    animation.start();
    return () => animation.reset();
  }, [rotation, reduceMotion]);

  // Both ends of the range look the same, so the jump from 360 back to 0 degrees between rounds
  // can't be seen.
  const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  // The faint ring is positioned absolutely and takes up no room, so the turning one lies exactly
  // over it and gives the spinner its size. Colouring only the top border leaves a quarter of the
  // ring visible.
  return (
    <View role="progressbar" aria-label={translate('accessibility.loading')}>
      <Container {...ring} position="absolute" borderColor={color} opacity={0.25} />
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Container {...ring} borderColor="transparent" borderTopColor={color} />
      </Animated.View>
    </View>
  );
}
