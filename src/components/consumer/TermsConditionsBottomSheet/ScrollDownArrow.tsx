/*
 * Draws an arrow that bounces until it's unmounted, or rests if the shopper prefers reduced
 * motion. A press is left to the parent, which owns the text to scroll.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Touchable } from '@/components/Touchable/Touchable';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { translate } from '@/translations';
import { useNativeDriver } from '@/utils/nativeDriver';

/**
 * Applies to each direction, so a full bounce takes 1.6 seconds.
 */
const timing = { duration: 800, easing: Easing.inOut(Easing.quad), useNativeDriver };

/** Shows that the text continues below, and scrolls there. */
export function ScrollDownArrow({ onPress }: { onPress: () => void }) {
  const reduceMotion = useReducedMotion();
  // The initializer runs once, so renders share one value and don't interrupt the animation.
  const [translateY] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (reduceMotion) return;
    const bounce = Animated.loop(
      Animated.sequence([
        Animated.timing(translateY, { toValue: -20, ...timing }),
        Animated.timing(translateY, { toValue: 0, ...timing }),
      ]),
    );
    bounce.start();
    // Also runs when the motion setting changes. Without the reset, the arrow could stay up to 20
    // points above its place.
    return () => {
      bounce.stop();
      translateY.setValue(0);
    };
  }, [reduceMotion, translateY]);

  return (
    <Touchable
      accessibilityLabel={translate('accessibility.component.terms_conditions.read_on')}
      testID="termsReadOn"
      alignSelf="center"
      onPress={onPress}
    >
      <Animated.View style={{ opacity: 0.8, transform: [{ translateY }] }}>
        <AwesomeIcon icon="arrow-down" size="7xl" color="gray.400" />
      </Animated.View>
    </Touchable>
  );
}
