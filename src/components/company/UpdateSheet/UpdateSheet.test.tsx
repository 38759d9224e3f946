/*
 * Runs the update check through the app's providers and watches what the shopper sees: the
 * blocking sheet, an alert or nothing. Each test sets the result of `checkForUpdate`, starts the
 * app with an update type and, in most cases, returns to the app to trigger another check. The
 * mocks and `device.os` are shared by the tests, so they're set back before each one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { checkForUpdate, startUpdate } from 'expo-in-app-updates';
import { Alert, Linking } from 'react-native';
import { device } from '@/platform/device';
import { AppProviders } from '@/testing/AppProviders';
import { returnToApp, withAppState } from '@/testing/appState';
import { setOnline } from '@/testing/network';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { UpdateSheet } from './UpdateSheet';

withSandbox();
withAppState();
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => {
  device.os = 'ios';
  alert.mockClear();
  jest.mocked(startUpdate).mockClear();
  // `mockReset` also drops results queued with the `Once` variants, which `mockClear` would leave
  // for the next test.
  jest.mocked(checkForUpdate).mockReset().mockResolvedValue({ updateAvailable: false, storeVersion: '1' });
});

/**
 * Starts the app with the given update type, which must be in the configuration before the first
 * render. The request for the company shows that loading has got that far; the 30 ms after it let
 * pending work finish. Without that pause, a test that expects no sheet could pass before the
 * check has ended.
 */
async function start(app_update_type: string) {
  sandbox.do({ action: 'changeConfiguration', patch: { app_update_type } });
  await render(<UpdateSheet />, { wrapper: AppProviders });
  await setOnline(true);
  await waitFor(() => expect(sandbox.log().some(({ operation }) => operation === 'Company')).toBe(true));
  await act(() => new Promise((resolve) => setTimeout(resolve, 30)));
}
const sheet = () => screen.queryByText('Atualização necessária');

test('a forced update blocks the app until it is installed, and opens the app store', async () => {
  jest.mocked(checkForUpdate).mockResolvedValue({ updateAvailable: true, storeVersion: '2' });
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await start('FORCED');
  expect(sheet()).toBeVisible();
  expect(alert).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Atualizar'));
  expect(openURL).toHaveBeenCalledWith('https://apps.example.com/ios/mercado-vila');

  // Coming back without having installed the update keeps the sheet but doesn't repeat the alert.
  await returnToApp();
  expect(sheet()).toBeVisible();
  expect(alert).toHaveBeenCalledTimes(1);

  jest.mocked(checkForUpdate).mockResolvedValue({ updateAvailable: false, storeVersion: '2' });
  await returnToApp();
  await waitFor(() => expect(sheet()).toBeNull());
});

// If the error names both problems, the disk space is the reason shown, as the first case proves.
test.each([
  ['low battery, low disk space', 'Erro ao atualizar: Espaço em disco insuficiente.'],
  ['low battery', 'Erro ao atualizar: Bateria fraca'],
  ['timeout', 'Erro ao atualizar o aplicativo.'],
])(
  'an update that Android can’t start because of "%s" shows the reason until the next try',
  async (problem, reason) => {
    device.os = 'android';
    jest.mocked(checkForUpdate).mockResolvedValue({ updateAvailable: true, storeVersion: '2' });
    // Only the first try fails, so the one after the return clears the reason. The sheet stays,
    // because the update is still available.
    jest.mocked(startUpdate).mockRejectedValueOnce(new Error(problem));
    await start('FORCED');
    expect(screen.getByText(reason)).toBeVisible();
    await returnToApp();
    await waitFor(() => expect(screen.queryByText(reason)).toBeNull());
    expect(sheet()).toBeVisible();
  },
);

// A failure keeps the state from before: no sheet at the start, and the sheet once a successful
// check has shown it.
test('a failed check neither blocks nor unblocks the app', async () => {
  jest.mocked(checkForUpdate).mockRejectedValueOnce(new Error('timeout'));
  await start('FORCED');
  expect(sheet()).toBeNull();

  jest.mocked(checkForUpdate).mockResolvedValueOnce({ updateAvailable: true, storeVersion: '2' });
  await returnToApp();
  await waitFor(() => expect(sheet()).toBeVisible());
  jest.mocked(checkForUpdate).mockRejectedValueOnce(new Error('timeout'));
  await returnToApp();
  expect(sheet()).toBeVisible();
});

test('a device without an app store isn’t blocked', async () => {
  // This error comes back on all checks, unlike the single timeouts above.
  jest
    .mocked(checkForUpdate)
    .mockRejectedValue(
      new Error('Failed to check for updates: -9: Install Error(-9): The Play Store app is either not installed'),
    );
  await start('FORCED');
  expect(sheet()).toBeNull();
});

// The number is that of alerts after both the start and a return: a recommended update is
// announced once, not again on the return.
test.each([
  ['RECOMMENDED', 1],
  ['NO_RECOMMENDED', 0],
])('%s never blocks the app', async (type, alerts) => {
  jest.mocked(checkForUpdate).mockResolvedValue({ updateAvailable: true, storeVersion: '2' });
  await start(type);
  await returnToApp();
  expect(sheet()).toBeNull();
  expect(alert).toHaveBeenCalledTimes(alerts);
  expect(startUpdate).not.toHaveBeenCalled();
});
