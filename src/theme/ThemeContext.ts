import { createContext, useContext } from 'react';
import { composeClientColors } from './colorSchemes';
import { createTheme } from './theme';

/** Starts as the build's own look, so that a part drawn alone has colours too. */
export const ThemeContext = createContext(createTheme());

export const useTheme = () => useContext(ThemeContext);

export function useColorScheme() {
  const { colors } = useTheme();
  return {
    composeClientColors: (props: Parameters<typeof composeClientColors>[1]) => composeClientColors(colors, props),
  };
}
