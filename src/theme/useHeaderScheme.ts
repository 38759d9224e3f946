import { composeClientColors } from './colorSchemes';
import { useTheme } from './ThemeContext';

/** The ground and the ink that the retailer chose for headers. */
export function useHeaderScheme() {
  const { colors, components } = useTheme();
  return composeClientColors(colors, components.header)!;
}
