/*
 * Renders the hook under a real theme to check which half of the pair it takes: the text colour
 * for MINIMAL, the background for PRIMARY.
 */
import { renderHook } from '@testing-library/react-native';
import { createTheme } from './theme';
import { ThemeContext } from './ThemeContext';
import { useFeaturedTitleColor } from './useFeaturedTitleColor';

test.each([
  ['MINIMAL', '#2C2C2C'],
  ['PRIMARY', '#0b6b3a'],
] as const)('featured titles of the scheme %s are %s', async (value, color) => {
  const theme = createTheme({
    primary: '#0b6b3a',
    composition: { general: 'PRIMARY', components: [{ name: 'FEATURED_TITLE', value }] },
  } as never);
  // The hook reads the theme from the context, hence the wrapper.
  const { result } = await renderHook(useFeaturedTitleColor, {
    wrapper: ({ children }) => <ThemeContext value={theme}>{children}</ThemeContext>,
  });
  expect(result.current).toBe(color);
});
