import type { Color } from './colors';
import { useTheme } from './ThemeContext';

/** For props that know no theme: the colour that a path names. Any other text is a colour already. */
export const useColorString = (color: Color) => useTheme().palette[color] ?? color;
