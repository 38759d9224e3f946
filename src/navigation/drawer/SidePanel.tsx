/*
 * Keeps a panel mounted for as long as it can be seen, including while it slides out. Opening
 * mounts it first and then animates the progress from 0 to 1; closing animates back to 0 and only
 * then unmounts it. The shade's opacity and the panel's position both follow that one value.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { Layer } from '@/components/Layer/Layer';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useNativeDriver } from '@/utils/nativeDriver';

const WIDTH = 320;

interface SidePanelProps {
  open: boolean;
  onClose: () => void;
  /** The accessible name. */
  label: string;
  children: ReactNode;
}

/** Slides in over the app from the right. */
export function SidePanel({ open, onClose, label, children }: SidePanelProps) {
  const [isMounted, setIsMounted] = useState(open);
  const [openProgress] = useState(() => new Animated.Value(0));
  const duration = useReducedMotion() ? 0 : 220;
  // Set during the render, so that an opened panel mounts without waiting for an effect.
  if (open && !isMounted) setIsMounted(true);

  useEffect(() => {
    if (!isMounted) return;
    const animation = Animated.timing(openProgress, { toValue: open ? 1 : 0, duration, useNativeDriver });
    // `finished` is false when the panel was opened again while it closed.
    animation.start(({ finished }) => finished && !open && setIsMounted(false));
    // Stopping the old animation makes its callback report `finished` as false, so it can't
    // unmount a reopened panel.
    return () => animation.stop();
  }, [open, isMounted, openProgress, duration]);

  if (!isMounted) return null;
  // Progress 0 shifts the panel by 320, 0.5 by 160. On a screen 360 wide the panel is capped at
  // 306, so the full shift still hides it.
  const translateX = openProgress.interpolate({ inputRange: [0, 1], outputRange: [WIDTH, 0] });
  return (
    <Layer label={label} isActive={open} onBack={onClose}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: openProgress }]}>
        <Pressable aria-hidden tabIndex={-1} testID="drawerBackdrop" style={styles.backdrop} onPress={onClose} />
      </Animated.View>
      <Animated.View style={[styles.panel, { transform: [{ translateX }] }]}>{children}</Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  backdrop: { flex: 1 },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0, width: WIDTH, maxWidth: '85%' },
});
