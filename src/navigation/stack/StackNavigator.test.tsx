/*
 * Checks what the stack hands to the native side, which the rendered text can't show: the kind of
 * screen, the status bar style and the backgrounds. The tests read the props of the host views by
 * their type names, so they depend on the names that `react-native-screens` uses.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { currentRoute, goTo, renderScreen, sandbox } from '@/testing/app';
import { endSession } from '@/testing/loginForm';
import { setOnline } from '@/testing/network';
import { flagIds, retailerState } from '../../../sandbox/data/retailer';

/** The props of the native views of this type. */
const nativeProps = (type: string) => screen.container.queryAll((each) => each.type === type).map(({ props }) => props);

test('a login that is opened from a modal is above it on an iPhone', async () => {
  await renderScreen('cashback_activation', { as: 'ana@example.com' });
  await endSession();
  await waitFor(() => expect(currentRoute()?.name).toBe('auth'));
  // A screen's ID is its route key, the name followed by a hyphen and a random part, so the piece
  // before the first hyphen is the name. `auth` isn't a modal in `routerMap`, but has to become
  // one here, or it would open beneath the modal.
  expect(nativeProps('RNSModalScreen').map(({ screenId }) => screenId.split('-')[0])).toEqual([
    'cashback_activation',
    'auth',
  ]);
});

test('on an iPhone the screen with the tabs has the status bar style of the current tab', async () => {
  // Leaves a single menu button, which becomes the tab `tab_contact_us`.
  const buttons = retailerState().menuButtons.filter(({ link }) => link === 'contact_us');
  sandbox.do({ action: 'setMenuButtons', buttons });
  await renderScreen('club_home', { flag: flagIds.emporium, unit: 'u-306', store: null });
  // The last native screen is the one on top. The tabs share it, so its style has to change with
  // the current tab.
  expect(nativeProps('RNSScreen').at(-1)!.statusBarStyle).toBe('light');
  await goTo('tab_menu', { screen: 'tab_contact_us' });
  expect(nativeProps('RNSScreen').at(-1)!.statusBarStyle).toBe('dark');
  // Offline, a tab without a header has a white notice at its top.
  await goTo('tab_menu', { screen: 'tab_club_home' });
  await setOnline(false);
  await goTo('tab_menu', { screen: 'tab_more' });
  expect(nativeProps('RNSScreen').at(-1)!.statusBarStyle).toBe('dark');
});

test.each([
  [true, 'transparent'],
  [false, '#0b6b3a'],
])('with a gradient (%s) the header’s own background is %s', async (enable_header_gradient, background) => {
  sandbox.do({ action: 'changeConfiguration', patch: { enable_header_gradient } });
  await renderScreen('coupons_wallet');
  expect(nativeProps('RNSScreenStackHeaderConfig').at(-1)!.backgroundColor).toBe(background);
});

test('a screen without a background of its own is white', async () => {
  await renderScreen('search', { params: { q: 'leite' } });
  // The style may be a nested array, so it's flattened before the comparison.
  expect(StyleSheet.flatten(nativeProps('RNSScreenContentWrapper').at(-1)!.style)).toMatchObject({
    backgroundColor: 'white',
  });
});
