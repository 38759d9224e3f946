export type { Color, ColorPair, ColorPath, RawColor } from './colors';
export { composeClientColors, ECompositeColorScheme, type ColorSchemeProps } from './colorSchemes';
export { invertComposeColors } from './invertComposeColors';
export { splitKitStyle, type BoxStyleProps, type KitStyleProps } from './kitStyle';
export type { AppTheme } from './theme';
export { useColorScheme, useTheme } from './ThemeContext';
export { ThemeProvider } from './ThemeProvider';
export type { FontSize, FontWeight } from './tokens';
export { useBreakpointValue } from './useBreakpointValue';
