import { screen, waitFor } from '@testing-library/react-native';
import { NativeModules, StyleSheet } from 'react-native';
import { goTo, renderScreen, sandbox, settled, shownRoute } from '@/testing/app';
import { endSession } from '@/testing/loginForm';

/** The properties that the phone's own views get. */
const native = (type: string) => screen.container.queryAll((each) => each.type === type).map(({ props }) => props);

test('a login that opens from a modal lies above it on an iPhone', async () => {
  await renderScreen('cashback_activation', { as: 'ana@example.com' });
  await endSession();
  await waitFor(() => expect(shownRoute()?.name).toBe('auth'));
  expect(native('RNSModalScreen').map(({ screenId }) => screenId.split('-')[0])).toEqual([
    'cashback_activation',
    'auth',
  ]);
  // Above a white header too the clock stands on black.
  await goTo('contact_us');
  await settled();
  expect(jest.mocked(NativeModules.StatusBarManager.setStyle).mock.lastCall?.[0]).toBe('light-content');
});

test.each([
  [true, 'transparent'],
  [false, '#0b6b3a'],
])('with a gradient (%s) the header’s own ground is %s', async (enable_header_gradient, ground) => {
  sandbox.do({ action: 'changeConfiguration', patch: { enable_header_gradient } });
  await renderScreen('coupons_wallet');
  expect(native('RNSScreenStackHeaderConfig').at(-1)!.backgroundColor).toBe(ground);
});

test('a screen without a ground of its own is white', async () => {
  await renderScreen('search', { params: { q: 'leite' } });
  expect(StyleSheet.flatten(native('RNSScreenContentWrapper').at(-1)!.style)).toMatchObject({
    backgroundColor: 'white',
  });
});
