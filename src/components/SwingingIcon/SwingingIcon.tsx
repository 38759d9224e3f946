/*
 * Draws a round badge whose icon swings and then comes to rest. A progress value runs from 0 to 1
 * in an effect and is mapped to an angle, while the circle, its border and the icon scale with the
 * size. With reduced motion the animation isn't started.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useNativeDriver } from '@/utils/nativeDriver';

interface SwingingIconProps {
  icon: string;
  /** The diameter of the circle. */
  size: number;
  /** Repeats the animation. */
  loop?: boolean;
}

/** An icon in a circle of the retailer's colours that swings like a bell. */
export function SwingingIcon({ icon, size, loop = false }: SwingingIconProps) {
  const reduceMotion = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (reduceMotion) return;
    const swing = Animated.timing(progress, { toValue: 1, duration: 2400, isInteraction: false, useNativeDriver });
    const animation = loop ? Animated.loop(swing) : swing;
    animation.start();
    return () => animation.stop();
  }, [reduceMotion, loop, progress]);

  // The last swing ends at 0.7, so the icon moves for 1680 of the 2400 ms and hangs still for the
  // other 720, which is the pause between two rounds of a loop.
  const rotate = progress.interpolate({
    inputRange: [0, 0.1, 0.25, 0.4, 0.55, 0.7, 1],
    outputRange: ['0deg', '-14deg', '12deg', '-8deg', '4deg', '0deg', '0deg'],
  });
  return (
    <Container
      aria-hidden
      size={size}
      borderRadius={size / 2}
      borderWidth={size / 16}
      borderColor="client.primaryDark.backgroundColor"
      bg="client.primary.backgroundColor"
      alignSelf="center"
      alignItems="center"
      justifyContent="center"
    >
      <Animated.View style={{ transform: [{ rotate }, { scale: size / 100 }] }}>
        <AwesomeIcon icon={icon} size="5xl" color="client.primary.color" />
      </Animated.View>
    </Container>
  );
}
