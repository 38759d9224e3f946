/*
 * Shows a sheet in browsers, with Animated for its movement and PanResponder for dragging. Two
 * values add up to its position: `openProgress` slides it in and out and fades the backdrop, while
 * `dragOffset` follows the finger. When a drag ends, `release` lets `nextSnapIndex` choose between
 * a resting height and dismissal. Dismissing just tells the parent; the closing animation starts
 * when `open` turns false, and the sheet unmounts when that animation has finished.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from '@/components/Layer/Layer';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { readingColumn } from '@/theme';
import { Freeze } from './Freeze';
import { DragHandle } from './DragHandle';
import { nextSnapIndex } from './nextSnapIndex';
import type { SheetFrameProps } from './types';

const useNativeDriver = false;

export function SheetFrame({
  open,
  onDismiss,
  isClosable,
  onOpened,
  snapPoints,
  maxHeight,
  isHandleActive = true,
  label,
  header,
  children,
}: SheetFrameProps) {
  const [isMounted, setIsMounted] = useState(open);
  const [snapIndex, setSnapIndex] = useState(0);
  // Kept in state so that the same animated value survives every render: 0 is out of sight, 1 is
  // fully open.
  const [openProgress] = useState(() => new Animated.Value(0));
  // Distance in pixels below the resting place, negative while the sheet is dragged up.
  const [dragOffset] = useState(() => new Animated.Value(0));
  // The laid-out height, which serves as the single snap height when there are no `snapPoints`.
  const [height, setHeight] = useState(0);
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // With 0 the animations jump to their end but still report that they finished, which the
  // unmounting relies on.
  const duration = useReducedMotion() ? 0 : 220;
  // Percentages apply to the window below the top inset: "50%" of a window of 840 with an inset of
  // 40 gives 400.
  const heights = snapPoints?.map((percentage) => (Number.parseFloat(percentage) / 100) * (window.height - top));

  // A new opening starts at the lowest height. A sheet that is reopened while still closing is
  // mounted, so it keeps its snap index.
  if (open && !isMounted) {
    setIsMounted(true);
    setSnapIndex(0);
  }

  // Reads the latest `onOpened` without being a dependency of the effect, so a parent that passes
  // a new function on each render doesn't restart the animation.
  const reportOpened = useEffectEvent(() => onOpened?.());
  useEffect(() => {
    if (!isMounted) return;
    const animation = Animated.timing(openProgress, { toValue: open ? 1 : 0, duration, useNativeDriver });
    // `finished` is false if the sheet was reopened while closing.
    animation.start(({ finished }) => {
      if (!finished) return;
      if (open) return reportOpened();
      setIsMounted(false);
      // Reset only after the slide out, so that a sheet dragged down leaves from where it was let
      // go instead of jumping up first.
      dragOffset.setValue(0);
    });
    return () => animation.stop();
  }, [open, isMounted, openProgress, dragOffset, duration]);

  const dismiss = () => {
    if (isClosable && open) onDismiss();
  };
  const release = (distance: number, speed: number) => {
    const snapHeights = heights ?? [height];
    const currentHeight = snapHeights[snapIndex]!;
    const next = nextSnapIndex({ snapHeights, currentHeight, distance, speed, isClosable });
    if (next < 0) return dismiss();
    // The height changes at once. The offset makes up for it, so that the sheet moves on from where the finger left it.
    setSnapIndex(next);
    // Example: a sheet of 400 dragged up by 150 goes to 640. The offset becomes -150 + 640 - 400 =
    // 90, so the top edge of the taller sheet is still at 550, and then runs to 0.
    dragOffset.setValue(distance + snapHeights[next]! - currentHeight);
    Animated.timing(dragOffset, { toValue: 0, duration, useNativeDriver }).start();
  };
  // Created on each render, so that `release` sees the current snap index, height and props.
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => isHandleActive,
    onPanResponderMove: (_, { dy }) => dragOffset.setValue(dy),
    onPanResponderRelease: (_, { dy, vy }) => release(dy, vy),
    // Another responder took over the gesture, so its speed doesn't count, just the distance.
    onPanResponderTerminate: (_, { dy }) => release(dy, 0),
  });

  if (!isMounted) return null;
  const slideOffset = openProgress.interpolate({ inputRange: [0, 1], outputRange: ['100%', '0%'] });
  return (
    <Layer label={label} isActive={open} onBack={dismiss}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dimmed, { opacity: openProgress }]}>
        <Pressable aria-hidden tabIndex={-1} testID="backdrop" style={styles.backdrop} onPress={dismiss} />
      </Animated.View>
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          styles.sheet,
          heights
            ? { height: heights[snapIndex] }
            : { maxHeight: Math.min(maxHeight ?? Infinity, window.height * 0.94) },
          { transform: [{ translateY: slideOffset }, { translateY: dragOffset }] },
        ]}
      >
        <Freeze isFrozen={!open}>
          <View {...panHandlers} style={styles.dragArea}>
            {!heights && <DragHandle />}
            {header}
          </View>
          <View style={styles.body}>{children}</View>
        </Freeze>
        <View style={styles.gapFiller} />
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  backdrop: { flex: 1 },
  sheet: {
    marginTop: 'auto',
    ...readingColumn,
    backgroundColor: 'white',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  dragArea: { userSelect: 'none' } as ViewStyle,
  /** Scrolls, so that everything can be reached in a low or zoomed window. */
  body: { flexGrow: 1, flexShrink: 1, overflowY: 'auto' } as ViewStyle,
  /** Fills the gap below a sheet that is dragged up. */
  gapFiller: { position: 'absolute', top: '100%', left: 0, right: 0, height: 1000, backgroundColor: 'white' },
});
