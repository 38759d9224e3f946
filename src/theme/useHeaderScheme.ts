import { composeClientColors } from './colorSchemes';
import { useTheme } from './ThemeContext';

/** The background and text colours that the retailer chose for headers. */
export function useHeaderScheme() {
  const { colors, components } = useTheme();
  return composeClientColors(colors, components.header)!;
}
