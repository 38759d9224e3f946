/*
 * Returns the background colour of the scheme that the theme sets for the header.
 */
import { composeClientColors, useTheme } from '@/theme';

export function useHeaderColor() {
  const { colors, components } = useTheme();
  return composeClientColors(colors, { colorScheme: components.header.colorScheme })!.backgroundColor;
}
