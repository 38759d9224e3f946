import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme';
import { CYCLE, SWEEP, useShimmerClock } from './clock';

export interface ShimmerBox {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A grey box across which a lighter band sweeps, `delay` milliseconds into each cycle. */
export function Shimmer({ width = 200, height = 15, style, delay = 0 }: ShimmerBox & { delay?: number }) {
  const { gray } = useTheme().colors;
  const clock = useShimmerClock();
  const window = useWindowDimensions();
  const box = StyleSheet.flatten([{ width, height }, style]);
  const reach = typeof box.width === 'number' && !box.flex ? box.width : window.width;
  const translateX = clock.interpolate({
    inputRange: [delay / CYCLE, (delay + SWEEP) / CYCLE],
    outputRange: [-reach, reach],
    extrapolate: 'clamp',
  });

  return (
    <View aria-hidden style={[styles.box, { backgroundColor: gray[300] }, box]}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient
          colors={[gray[300], gray[100], gray[300]]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={styles.band}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', maxWidth: '100%', borderRadius: 4, opacity: 0.7 },
  band: { flex: 1 },
});
