/*
 * Checks how the theme follows the app's configuration and how a value is picked by window width.
 * The first test feeds `ThemeProvider` through a hand-made `AppContext`; the second sets the width
 * through a mocked hook.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useWindowDimensions } from 'react-native';
import { AppContext, type AppContextValue } from '@/state/app/AppContext';
import { ThemeProvider, useBreakpointValue, useTheme } from '.';

test('the colours of one flag stay until those of the next have loaded', async () => {
  let primary: string | undefined;
  const App = ({ children }: PropsWithChildren) => {
    const configuration = primary ? { consumerApp: { assets: { app: { colors: { primary } } } } } : null;
    return (
      <AppContext value={{ configuration } as AppContextValue}>
        <ThemeProvider>{children}</ThemeProvider>
      </AppContext>
    );
  };
  const { result, rerender } = await renderHook(() => useTheme().colors.client.primary.backgroundColor, {
    wrapper: App,
  });
  const colors = [];
  // Assigns the outer `primary`, which `App` reads on the next render; a `const` here would shadow
  // it and leave the configuration null.
  for (primary of ['#aa0000', undefined, '#0000aa', undefined]) {
    await rerender({});
    colors.push(result.current);
  }
  // Each `undefined` step repeats the colour just before it, so the second gives '#0000aa', not
  // the first flag's '#aa0000'.
  expect(colors).toEqual(['#aa0000', '#aa0000', '#0000aa', '#0000aa']);
});

jest.mock('react-native/Libraries/Utilities/useWindowDimensions', () => ({ __esModule: true, default: jest.fn() }));

// Width 480 already counts as `sm`. A null `md` at 1200 gives `base`, without stopping at `sm`.
test.each([
  [390, { base: 'base', sm: 'sm' }, 'base'],
  [480, { base: 'base', sm: 'sm' }, 'sm'],
  [1200, { base: 'base', sm: 'sm', md: 'md' }, 'md'],
  [1200, { base: 'base', sm: 'sm', md: null }, 'base'],
])('at %i points %j gives %s', async (width, map, expected) => {
  jest.mocked(useWindowDimensions).mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
  const { result } = await renderHook(() => useBreakpointValue(map));
  expect(result.current).toBe(expected);
});
