/*
 * Places a button above a screen's content and ties its opacity and position to one animated
 * progress value. The hook decides how long the bar stays mounted, so it can still be seen leaving
 * after show has turned false. Props other than show and distanceToBottom go to the button and
 * override its defaults.
 */
import { Animated, StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable';
import { innerColumn } from '@/theme';
import { useEnterExitAnimation } from './useEnterExitAnimation';

type FloatingBarProps = TouchableProps & { show: boolean; distanceToBottom: number };

/** A wide button that slides in at the bottom of a screen. */
export function FloatingBar({ show, distanceToBottom, ...props }: FloatingBarProps) {
  const { progress, isMounted } = useEnterExitAnimation(show);
  if (!isMounted) return null;

  // Progress 0 is 24 below the resting place and 1 is on it, so halfway the bar sits 12 too low at
  // half opacity.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View
      style={[styles.wrapper, { bottom: distanceToBottom, opacity: progress, transform: [{ translateY }] }]}
    >
      <Touchable
        {...innerColumn}
        minHeight={50}
        px="t4"
        borderRadius={8}
        bg="client.secondary.backgroundColor"
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap="t2"
        style={styles.shadow}
        pressedOpacity={0.85}
        {...props}
      />
    </Animated.View>
  );
}

/**
 * With box-none the wrapper takes no touches itself, so the content beside the button stays
 * usable.
 */
const styles = StyleSheet.create({
  wrapper: { position: 'absolute', left: 16, right: 16, alignItems: 'center', pointerEvents: 'box-none' },
  shadow: { boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 8, color: 'rgba(0, 0, 0, 0.25)' }] },
});
