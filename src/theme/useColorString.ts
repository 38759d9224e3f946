import type { Color } from './colors';
import { useTheme } from './ThemeContext';

/** The colour for a path of the theme, for props that only accept colours. Any other string is a colour already. */
export const useColorString = (color: Color) => useTheme().palette[color] ?? color;
