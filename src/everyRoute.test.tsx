import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import * as Sentry from '@sentry/react-native';
import { screen, within } from '@testing-library/react-native';
import { NativeModules, Platform, type ViewStyle } from 'react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { currentRoute, goBack, renderScreen, sandbox, type Visitor, waitForIdle } from '@/testing/app';
import { params, routes } from '@/testing/routes';
import { isLightColor } from '@/theme/isLightColor';

afterEach(() => jest.restoreAllMocks());

/** A map, pictures and external pages; and the tutorial, which starts with a second of placeholders. */
const withoutText = ['stores', 'flyer_details', 'external_site', 'raffle_rules_web_view', 'how_app_works'];

const as = 'ana@example.com';
const shoppers: [string, Visitor][] = [
  ['Ana', { as }],
  ['a guest', {}],
];
// Both platforms treat a missing store or unit alike, so testing one of them is enough.
if (Platform.OS === 'ios')
  shoppers.push(['Ana with only a store', { as, unit: null }], ['Ana with only a unit', { as, store: null }]);

describe.each(shoppers)(`on ${Platform.OS}, for %s`, (_, visitor) => {
  test.each(routes)('%s opens and closes without a warning or an error', async (route) => {
    const problems: string[] = [];
    const record = (...args: unknown[]) => void problems.push(args.join(' '));
    jest.spyOn(console, 'warn').mockImplementation(record);
    jest.spyOn(console, 'error').mockImplementation(record);
    jest.mocked(Sentry.captureException).mockImplementation(record as never);
    if (route === 'update') sandbox.do({ action: 'setUpdate', status: 'forced' });

    await renderScreen(route === 'update' ? 'club_home' : route, { ...visitor, params: params[route] as never });
    await waitForIdle();
    if (route === 'update') expect(currentRoute()?.name).toBe('update');
    // The records are Ana's, so a guest may be told that there are none.
    const faults = [...screen.queryAllByTestId('tryAgain'), ...screen.queryAllByText(/não en?contrad[ao]/)];
    if (visitor.as) expect(faults).toHaveLength(0);
    const top = screen.container.queryAll(({ type }) => type === 'RNSScreenContentWrapper').at(-1)!;
    if (!withoutText.includes(route)) expect(within(top).queryAllByText(/\p{L}/u)).not.toHaveLength(0);
    // Only what the shopper must respond to may hide the rest from VoiceOver.
    const overlays = screen.container.queryAll(({ type }) => type === 'RNSFullWindowOverlay');
    if (Platform.OS === 'ios')
      expect(overlays.map(({ props }) => props.accessibilityContainerViewIsModal)).toContain(false);

    // The button that iOS shows above a number pad is in English unless it gets a label.
    const isEnglish = ({ props }: { props: Record<string, unknown> }) =>
      /pad|numeric/.test(String(props.keyboardType)) && props.returnKeyType && !props.inputAccessoryViewButtonLabel;
    expect(screen.container.queryAll((view) => Boolean(isEnglish(view)))).toHaveLength(0);

    const { headerShown, headerStyle } = navigationRef.getCurrentOptions() as NativeStackNavigationOptions;
    // The status bar must be readable on the header, or on a white page without one.
    const isBackgroundLight = !headerShown || isLightColor((headerStyle as ViewStyle).backgroundColor!);
    const barStyle =
      Platform.OS === 'ios'
        ? `${screen.container.queryAll(({ props }) => props.statusBarStyle).at(-1)?.props.statusBarStyle}-content`
        : jest.mocked(NativeModules.StatusBarManager.setStyle).mock.lastCall[0];
    if (headerShown || route === 'department')
      expect(barStyle).toBe(isBackgroundLight ? 'dark-content' : 'light-content');

    await goBack();
    await waitForIdle();
    expect(problems).toEqual([]);
  });
});
