import { StyleSheet, View } from 'react-native';
import { CompositionColor } from '@/api/enums.generated';
import { useColorScheme, useTheme } from '@/theme';
import { Glow } from './Glow';

/** The glow behind a product's picture, for retailers that chose a colour for it. It fills its parent. */
export function RadialBackground() {
  const { colorScheme } = useTheme().components.offerGradient;
  const { composeClientColors } = useColorScheme();
  if (colorScheme === CompositionColor.MINIMAL) return null;

  const colorOf = (schemeMode: 'light' | 'dark') => composeClientColors({ colorScheme, schemeMode })?.backgroundColor;
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.glow]}>
      <Glow middle={colorOf('light')} edge={colorOf('dark')} />
    </View>
  );
}

const styles = StyleSheet.create({ glow: { borderRadius: 8, overflow: 'hidden' } });
