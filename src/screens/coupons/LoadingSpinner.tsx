import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { Container } from '@/components/Container/Container';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { translate } from '@/translations';
import { useNativeDriver } from '@/utils/nativeDriver';

const TURN = 1000;
const ring = { size: 84, borderRadius: 42, borderWidth: 7 } as const;
const color = 'client.secondary.backgroundColor';

/** About as large as the icon that replaces it once loading is done. */
export function LoadingSpinner() {
  const reduceMotion = useReducedMotion();
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (reduceMotion) return;
    const turning = Animated.loop(Animated.timing(turn, { toValue: 1, duration: TURN, useNativeDriver }));
    turning.start();
    return () => turning.reset();
  }, [turn, reduceMotion]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View role="progressbar" aria-label={translate('accessibility.loading')}>
      <Container {...ring} position="absolute" borderColor={color} opacity={0.25} />
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Container {...ring} borderColor="transparent" borderTopColor={color} />
      </Animated.View>
    </View>
  );
}
