import { createContext, use } from 'react';
import type { ColorValue } from 'react-native';
import { useTheme, type Color } from '@/theme';
import { isLightColor } from '@/theme/isLightColor';
import { Signs } from './Signs';

/** The colour of a header's letters, for what stands below it. */
export const HeaderInkContext = createContext<ColorValue | undefined>(undefined);

/**
 * Gives the system's bar signs that can be read: as light as the letters of the header that lies behind it, or else
 * right for a colour of the screen. Phones don't paint the bar itself any more.
 */
export function CustomStatusBar({ backgroundColor = 'client.primary.backgroundColor' }: { backgroundColor?: Color }) {
  const { palette } = useTheme();
  const ink = use(HeaderInkContext);
  const color = palette[backgroundColor] ?? backgroundColor;
  const isDark = ink ? !isLightColor(ink) : isLightColor(color);
  return <Signs areDark={isDark} ground={color} />;
}
