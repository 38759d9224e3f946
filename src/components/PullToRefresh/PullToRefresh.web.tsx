/*
 * Shows a spinner in a disc that slides down as a finger pulls, and asks for a refresh on release.
 * `watchPull` puts the distance into state during the pull; on release it hands over the final
 * distance before it reports 0. While `refreshing` is set, the disc stays out whatever the
 * distance.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';
import { useTheme } from '@/theme';
import { watchPull } from './watchPull.web';

/** How far to pull down for a refresh. */
const THRESHOLD = 80;
/**
 * With the 16 below, `top` runs from -40, out of sight, to 16: a pull of 40 gives progress 0.5 and
 * a top of -12.
 */
const SIZE = 40;

/** React Native for Web wraps a scroll view in its `refreshControl`, but its own `RefreshControl` does nothing. */
export function PullToRefresh({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const { colors } = useTheme();
  const frame = useRef<View>(null);
  const [pullDistance, setPullDistance] = useState(0);
  // An effect event, because the listeners are attached once but must see the latest `refreshing`
  // and `onRefresh`.
  const release = useEffectEvent((distance: number) => {
    if (distance >= THRESHOLD && !refreshing) onRefresh?.();
  });
  useEffect(
    () => watchPull(frame.current as unknown as HTMLElement, setPullDistance, (distance) => release(distance)),
    [],
  );

  const progress = refreshing ? 1 : Math.min(pullDistance / THRESHOLD, 1);
  return (
    <View ref={frame} style={[styles.frame, style]}>
      {children}
      {progress > 0 && (
        <View style={[styles.disc, { opacity: progress, top: progress * (SIZE + 16) - SIZE }]}>
          <ActivityIndicator
            aria-hidden
            testID="pullToRefresh"
            animating={refreshing}
            hidesWhenStopped={false}
            color={colors.gray[600]}
          />
        </View>
      )}
    </View>
  );
}

/**
 * `overflow` clips the part of the disc above the frame.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
