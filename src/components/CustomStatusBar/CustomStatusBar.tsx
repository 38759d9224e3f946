import { createContext, use } from 'react';
import type { ColorValue } from 'react-native';
import { useTheme, type Color } from '@/theme';
import { isLightColor } from '@/theme/isLightColor';
import { StatusBarIcons } from './StatusBarIcons';

/** The text colour of the current screen's header, if it has one. */
export const HeaderTextColorContext = createContext<ColorValue | undefined>(undefined);

/**
 * Keeps the status bar icons readable: as light as the text of the header behind them or, without a header, in contrast
 * to `backgroundColor`. The bar itself is transparent on phones.
 */
export function CustomStatusBar({ backgroundColor = 'client.primary.backgroundColor' }: { backgroundColor?: Color }) {
  const { palette } = useTheme();
  const headerTextColor = use(HeaderTextColorContext);
  const color = palette[backgroundColor] ?? backgroundColor;
  const isDark = headerTextColor ? !isLightColor(headerTextColor) : isLightColor(color);
  return <StatusBarIcons isDark={isDark} backgroundColor={color} />;
}
