import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import * as Sentry from '@sentry/react-native';
import { screen } from '@testing-library/react-native';
import { NativeModules, Platform, type ViewStyle } from 'react-native';
import { navigationRef } from '@/navigation/navigationRef';
import { goBack, renderScreen, sandbox, settled, shownRoute } from '@/testing/app';
import { params, routes } from '@/testing/routes';
import { isLightColor } from '@/theme/isLightColor';

afterEach(() => jest.restoreAllMocks());

describe.each([
  ['Ana', 'ana@example.com'],
  ['a stranger', undefined],
])(`on ${Platform.OS}, for %s`, (_, as) => {
  test.each(routes)('%s opens and is left without a warning or an error', async (route) => {
    const complaints: string[] = [];
    const keep = (...said: unknown[]) => void complaints.push(said.join(' '));
    jest.spyOn(console, 'warn').mockImplementation(keep);
    jest.spyOn(console, 'error').mockImplementation(keep);
    jest.mocked(Sentry.captureException).mockImplementation(keep as never);
    if (route === 'update') sandbox.do({ action: 'setUpdate', status: 'forced' });

    await renderScreen(route === 'update' ? 'club_home' : route, { as, params: params[route] as never });
    await settled();
    if (route === 'update') expect(shownRoute()?.name).toBe('update');
    // The records are Ana's, so a stranger may be told that there are none.
    const faults = [...screen.queryAllByTestId('tryAgain'), ...screen.queryAllByText(/não en?contrad[ao]/)];
    if (as) expect(faults).toHaveLength(0);
    // Only what the shopper has to answer may keep VoiceOver from the rest.
    const overlays = screen.container.queryAll(({ type }) => type === 'RNSFullWindowOverlay');
    if (Platform.OS === 'ios')
      expect(overlays.map(({ props }) => props.accessibilityContainerViewIsModal)).toContain(false);

    const { headerShown, headerStyle, presentation } =
      navigationRef.getCurrentOptions() as NativeStackNavigationOptions;
    const isSheet = presentation === 'modal' && Platform.OS === 'ios';
    // The clock has to be read on the header or on a white page without one, and above an iPhone's sheet.
    const isGroundLight = !isSheet && (!headerShown || isLightColor((headerStyle as ViewStyle).backgroundColor!));
    const [signs] = jest.mocked(NativeModules.StatusBarManager.setStyle).mock.lastCall;
    if (headerShown || route === 'department') expect(signs).toBe(isGroundLight ? 'dark-content' : 'light-content');

    await goBack();
    await settled();
    expect(complaints).toEqual([]);
  });
});
