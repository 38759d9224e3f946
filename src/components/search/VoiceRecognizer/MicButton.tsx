/*
 * Draws a microphone button over a translucent halo that grows and shrinks while `active`. One
 * effect drives the halo: it starts again when `active` or the motion setting changes, and its
 * cleanup stops the loop. With reduced motion the halo stays at full size instead.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { useNativeDriver } from '@/utils/nativeDriver';

const [BUTTON, HALO] = [48, 72];
/**
 * 48 / 72 is two thirds: at this scale the halo is exactly as wide as the button and hidden behind
 * it.
 */
const AT_REST = BUTTON / HALO;

/** While listening, it pulses and is disabled. */
export function MicButton({ active, onPress }: { active: boolean; onPress: () => void }) {
  const { backgroundColor } = useTheme().colors.client.secondary;
  const [scale] = useState(() => new Animated.Value(AT_REST));
  const reduceMotion = useReducedMotion();

  useEffect(() => {
    // A stopped loop leaves the halo at any size, so it's reset before anything else.
    scale.setValue(active && reduceMotion ? 1 : AT_REST);
    if (!active || reduceMotion) return;
    const to = (toValue: number) => Animated.timing(scale, { toValue, duration: 1000, useNativeDriver });
    // One pulse takes two seconds and ends at the scale where it began, so the repeat doesn't
    // jump.
    const pulse = Animated.loop(Animated.sequence([to(1), to(AT_REST)]));
    pulse.start();
    return () => pulse.stop();
  }, [active, reduceMotion, scale]);

  return (
    <Container size={HALO} alignItems="center" justifyContent="center">
      <Animated.View
        style={[StyleSheet.absoluteFill, { borderRadius: HALO, opacity: 0.5, backgroundColor, transform: [{ scale }] }]}
      />
      <IconButton
        testID="retry_voice_regognition"
        accessibilityLabel={translate('accessibility.component.search_bar.voice_retry')}
        iconName="microphone"
        iconColor="client.secondary.color"
        size={BUTTON}
        borderRadius={BUTTON}
        bg="client.secondary.backgroundColor"
        disabled={active}
        onPress={onPress}
      />
    </Container>
  );
}
