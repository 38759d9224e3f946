import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from '@/components/Layer/Layer';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { readingColumn } from '@/theme';
import { Grip } from './Grip';
import { restAfterPull } from './restAfterPull';
import { Still } from './Still';
import type { SheetFrameProps } from './types';

const useNativeDriver = false;

export function SheetFrame({
  open,
  onDismiss,
  isClosable,
  onOpened,
  snapPoints,
  maxHeight,
  isGripActive = true,
  label,
  header,
  children,
}: SheetFrameProps) {
  const [isDrawn, setIsDrawn] = useState(open);
  const [rest, setRest] = useState(0);
  const [shown] = useState(() => new Animated.Value(0));
  const [pulled] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const duration = useReducedMotion() ? 0 : 220;
  const heights = snapPoints?.map((part) => (Number.parseFloat(part) / 100) * (window.height - top));

  if (open && !isDrawn) {
    setIsDrawn(true);
    setRest(0);
  }

  const opened = useEffectEvent(() => onOpened?.());
  useEffect(() => {
    if (!isDrawn) return;
    const run = Animated.timing(shown, { toValue: open ? 1 : 0, duration, useNativeDriver });
    // `finished` is false when the sheet was opened again while it closed.
    run.start(({ finished }) => {
      if (!finished) return;
      if (open) return opened();
      setIsDrawn(false);
      pulled.setValue(0);
    });
    return () => run.stop();
  }, [open, isDrawn, shown, pulled, duration]);

  const dismiss = () => {
    if (isClosable && open) onDismiss();
  };
  const release = (distance: number, speed: number) => {
    const rests = heights ?? [height];
    const current = rests[rest]!;
    const next = restAfterPull({ rests, current, distance, speed, isClosable });
    if (next < 0) return dismiss();
    // The height changes at once, so the sheet goes on from where the finger left it.
    setRest(next);
    pulled.setValue(distance + rests[next]! - current);
    Animated.timing(pulled, { toValue: 0, duration, useNativeDriver }).start();
  };
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => isGripActive,
    onPanResponderMove: (_, { dy }) => pulled.setValue(dy),
    onPanResponderRelease: (_, { dy, vy }) => release(dy, vy),
    onPanResponderTerminate: (_, { dy }) => release(dy, 0),
  });

  if (!isDrawn) return null;
  const away = shown.interpolate({ inputRange: [0, 1], outputRange: ['100%', '0%'] });
  return (
    <Layer label={label} isActive={open} onBack={dismiss}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: shown }]}>
        <Pressable aria-hidden tabIndex={-1} testID="backdrop" style={styles.backdrop} onPress={dismiss} />
      </Animated.View>
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          styles.sheet,
          heights ? { height: heights[rest] } : { maxHeight: Math.min(maxHeight ?? Infinity, window.height * 0.94) },
          { transform: [{ translateY: away }, { translateY: pulled }] },
        ]}
      >
        <Still isStill={!open}>
          <View {...panHandlers} style={styles.pull}>
            {!heights && <Grip />}
            {header}
          </View>
          <View style={styles.body}>{children}</View>
        </Still>
        <View style={styles.skirt} />
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  backdrop: { flex: 1 },
  sheet: {
    marginTop: 'auto',
    ...readingColumn,
    backgroundColor: 'white',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  pull: { userSelect: 'none' } as ViewStyle,
  /** In a low or enlarged window everything stays in reach. */
  body: { flexGrow: 1, flexShrink: 1, overflowY: 'auto' } as ViewStyle,
  /** What shows below a sheet that is pulled up. */
  skirt: { position: 'absolute', top: '100%', left: 0, right: 0, height: 1000, backgroundColor: 'white' },
});
