import { createContext, useContext } from 'react';
import { composeClientColors } from './colorSchemes';
import { createTheme } from './theme';

/** The default is the build's own theme, so that components without a provider have colours too. */
export const ThemeContext = createContext(createTheme());

export const useTheme = () => useContext(ThemeContext);

export function useColorScheme() {
  const { colors } = useTheme();
  return {
    composeClientColors: (props: Parameters<typeof composeClientColors>[1]) => composeClientColors(colors, props),
  };
}
