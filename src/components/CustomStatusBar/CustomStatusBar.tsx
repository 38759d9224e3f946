import { StatusBar } from 'react-native';
import { useTheme, type Color } from '@/theme';
import { isLightColor } from '@/theme/isLightColor';

/** The system's bar in a colour of the screen, with signs that can be read on it. */
export function CustomStatusBar({ backgroundColor = 'client.primary.backgroundColor' }: { backgroundColor?: Color }) {
  const { palette } = useTheme();
  const color = palette[backgroundColor] ?? backgroundColor;
  return (
    <StatusBar animated backgroundColor={color} barStyle={isLightColor(color) ? 'dark-content' : 'light-content'} />
  );
}
