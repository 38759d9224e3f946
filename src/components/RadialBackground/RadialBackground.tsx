import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { CompositionColor } from '@/api/enums.generated';
import { useColorScheme, useTheme } from '@/theme';

/** The glow behind a product's picture, for retailers that chose a colour for it. It fills its parent. */
export function RadialBackground() {
  const id = useId();
  const { colorScheme } = useTheme().components.offerGradient;
  const { composeClientColors } = useColorScheme();
  if (colorScheme === CompositionColor.MINIMAL) return null;

  const colorOf = (schemeMode: 'light' | 'dark') => composeClientColors({ colorScheme, schemeMode })?.backgroundColor;
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.glow]}>
      <Svg width="100%" height="100%">
        <Defs>
          <RadialGradient id={id} cx="50%" cy="50%" rx="67%" ry="67%" fx="50%" fy="50%">
            <Stop offset="0%" stopColor={colorOf('light')} />
            <Stop offset="90%" stopColor={colorOf('dark')} />
          </RadialGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ glow: { borderRadius: 8, overflow: 'hidden' } });
