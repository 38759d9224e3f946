/*
 * Checks how a configuration becomes a theme and how schemes become colours. The first group loads
 * the theme afresh to vary the build's tags and the platform; the others call `createTheme`
 * directly with partial configurations. The last two tests cover the choice of a scheme's name and
 * then of its pair of colours.
 */
import { createTheme } from './theme';
import type { ConfiguredColors } from './colors';
import { composeClientColors, composeColorScheme } from './colorSchemes';

/**
 * Lets a test give just the fields that it's about.
 */
const configured = (colors: Partial<ConfiguredColors>) => colors as ConfiguredColors;
const composition = (general: 'SECONDARY' | null, components: object[]) =>
  configured({ composition: { general, components } as ConfiguredColors['composition'] });

/** The theme of a build with these tags. */
function themeOfBuild(tags: Record<string, string>, os = 'ios'): ReturnType<typeof createTheme> {
  let theme;
  // A separate module registry makes the theme's modules run again, so that values computed on
  // loading see these tags. The mock and the platform must therefore be set before './theme' is
  // required.
  jest.isolateModules(() => {
    // `doMock` isn't hoisted, unlike `mock`, and can thus use the `tags` of this call.
    jest.doMock('expo-constants', () => ({ __esModule: true, default: { expoConfig: { extra: { tags } } } }));
    jest.requireActual('react-native').Platform.OS = os;
    theme = jest.requireActual('./theme').createTheme();
  });
  // The callback of `isolateModules` runs synchronously, so the theme is assigned by now.
  return theme!;
}

describe('the retailer’s colours', () => {
  // Keeps warnings out of the test output.
  beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
  afterEach(() => jest.restoreAllMocks());

  test.each([
    ['those of the build tags', { PRIMARY_COLOR: '#123456' }, 'ios', '#123456'],
    ['white for an empty tag', { PRIMARY_COLOR: '' }, 'ios', '#ffffff'],
    ['white for a tag that is just a quotation mark', { PRIMARY_COLOR: '"' }, 'ios', '#ffffff'],
    ['white without a tag', {}, 'android', '#ffffff'],
    ['white in browsers, which ignore the tags', { PRIMARY_COLOR: '#123456' }, 'web', '#ffffff'],
  ])('without a configuration are %s', (_, tags, os, backgroundColor) => {
    const { client } = themeOfBuild(tags as Record<string, string>, os).colors;
    expect(client.primary).toEqual({ backgroundColor, color: '#000000' });
    expect(client.composition).toBe('PRIMARY');
  });

  test('each missing colour falls back on its own, an empty one stays', () => {
    // The build's own colours serve as the reference, so the test doesn't depend on their actual
    // values.
    const build = createTheme().colors.client;
    const { client } = createTheme(configured({ primary: '#aa0000', secondaryTextDark: '' })).colors;
    expect(client.primary).toEqual({ backgroundColor: '#aa0000', color: build.primary.color });
    // An empty string is a configured value and isn't replaced; only the background, which is
    // missing, comes from the build.
    expect(client.secondaryDark).toEqual({ backgroundColor: build.secondaryDark.backgroundColor, color: '' });
    expect(client.primaryLight).toEqual(build.primaryLight);
  });
});

// The expected schemes list just the components that matter to a case. Shortcuts and triggers
// follow the header unless they have their own choice.
test.each([
  ['nothing chosen', [], { header: 'PRIMARY', shortcuts: 'PRIMARY', triggers: 'PRIMARY', drawerMenu: 'MINIMAL' }],
  [
    'the header alone',
    [{ name: 'HEADER', value: 'SECONDARY' }],
    { header: 'SECONDARY', shortcuts: 'SECONDARY', triggers: 'SECONDARY', banners: 'PRIMARY' },
  ],
  [
    'a choice without a value',
    [
      { name: 'SIDE_MENU', value: null },
      { name: 'TRIGGERS', value: 'MINIMAL' },
    ],
    { drawerMenu: 'MINIMAL', triggers: 'MINIMAL', shortcuts: 'PRIMARY' },
  ],
  ['a value that the app does not know', [{ name: 'HEADER', value: 'TERTIARY' }], { header: 'PRIMARY' }],
])('component schemes with %s', (_, chosen, expected) => {
  // The general scheme is SECONDARY in all cases, yet a header without a choice is PRIMARY: the
  // general one doesn't affect single components.
  const { components, colors } = createTheme(composition('SECONDARY', chosen));
  expect(colors.client.composition).toBe('SECONDARY');
  for (const [name, colorScheme] of Object.entries(expected)) {
    // The name is part of the comparison so that a failure tells which component is wrong.
    expect([name, components[name as 'header']]).toEqual([name, { colorScheme }]);
  }
});

// Reversing swaps PRIMARY and SECONDARY before the mode is appended, so a dark PRIMARY becomes
// SECONDARY_DARK. MINIMAL has neither a counterpart nor modes, and `minimalFallback` replaces it
// alone.
test.each([
  [{ colorScheme: 'PRIMARY', schemeMode: 'dark', reverseScheme: true }, 'SECONDARY_DARK'],
  [{ colorScheme: 'SECONDARY', reverseScheme: true }, 'PRIMARY'],
  [{ colorScheme: 'MINIMAL', schemeMode: 'dark', reverseScheme: true }, 'MINIMAL'],
  [{ colorScheme: 'MINIMAL', schemeMode: 'light', minimalFallback: 'SECONDARY' }, 'SECONDARY_LIGHT'],
  [{ colorScheme: 'PRIMARY', minimalFallback: 'SECONDARY' }, 'PRIMARY'],
] as const)('%j is the scheme %s', (props, scheme) => expect(composeColorScheme(props)).toBe(scheme));

test('a scheme gives its pair of colours, no scheme gives none', () => {
  const { colors } = createTheme(configured({ primary: '#aa0000', primaryDark: '#550000' }));
  const background = (props: Parameters<typeof composeClientColors>[1]) =>
    composeClientColors(colors, props)?.backgroundColor;
  // `colorScheme` takes precedence when both are given; the composite one counts only without it.
  expect(background({ colorScheme: 'PRIMARY', compositeColorScheme: 'PRIMARY_DARK' })).toBe('#aa0000');
  expect(background({ compositeColorScheme: 'PRIMARY_DARK' })).toBe('#550000');
  expect(composeClientColors(colors, { colorScheme: 'MINIMAL' })).toEqual({
    backgroundColor: '#ffffff',
    color: '#2C2C2C',
  });
  // A mode alone doesn't select a scheme.
  expect(composeClientColors(colors, { schemeMode: 'dark' })).toBeNull();
});
