/*
 * Draws a placeholder box, hidden from screen readers, that clips the moving band of `Sweep`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme';
import { Sweep } from './Sweep';

export interface ShimmerBox {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A grey box across which a lighter band sweeps, `delay` milliseconds into each cycle. */
export function Shimmer({ width = 200, height = 15, style, delay = 0 }: ShimmerBox & { delay?: number }) {
  const { gray } = useTheme().colors;
  // `style` comes last, so its width and height win over the props.
  const box = StyleSheet.flatten([{ width, height }, style]);
  // For a width like `'100%'` or a box with `flex` this is `undefined`, and the native `Sweep`
  // travels the window's width instead.
  const knownWidth = typeof box.width === 'number' && !box.flex ? box.width : undefined;

  return (
    <View aria-hidden style={[styles.box, { backgroundColor: gray[300] }, box]}>
      <Sweep colors={[gray[300], gray[100], gray[300]]} width={knownWidth} delay={delay} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', maxWidth: '100%', borderRadius: 4, opacity: 0.7 },
});
