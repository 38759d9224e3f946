/*
 * Checks how the provider asks for the permission, reads the position and keeps a single watch
 * while the app comes and goes. expo-location is mocked: `setPermission` decides the status it
 * reports, and `returnToApp` simulates the return to the foreground that triggers another reading.
 * By default the permission is granted and the phone is at latitude -22; tests override what they
 * need.
 */
import * as Location from 'expo-location';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from '@/components/Text/Text';
import { storage } from '@/platform/storage';
import { leaveApp, returnToApp, withAppState } from '@/testing/appState';
import { LocationProvider, useLocation } from './LocationProvider';

withAppState();

const service = jest.mocked(Location);
const at = (latitude: number) => ({ coords: { latitude, longitude: -47 } }) as Location.LocationObject;
/**
 * An entry is deleted when its watch is removed, so the size is the number of watches still
 * running.
 */
const watches = new Set<{ reportPosition: Location.LocationCallback }>();
const setPermission = (status: { granted: boolean; canAskAgain: boolean }) =>
  service.getForegroundPermissionsAsync.mockResolvedValue(status as Location.LocationPermissionResponse);

beforeEach(() => {
  // This clears the recorded calls but not the mocks' behaviour, so the defaults are set again
  // below.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  watches.clear();
  setPermission({ granted: true, canAskAgain: true });
  service.getCurrentPositionAsync.mockResolvedValue(at(-22));
  service.watchPositionAsync.mockImplementation(async (_, onMove) => {
    const watch = { reportPosition: onMove };
    watches.add(watch);
    return { remove: () => watches.delete(watch) };
  });
});

const Position = () => <Text raw>{`at ${useLocation().position?.coords.latitude ?? 'nowhere'}`}</Text>;
const start = () =>
  render(
    <LocationProvider>
      <Position />
    </LocationProvider>,
  );

test('the position is read, then watched only once, however often the app returns to the foreground', async () => {
  const { unmount } = await start();
  expect(await screen.findByText('at -22')).toBeOnTheScreen();
  // Each return replaces the watch. If the old one weren't stopped, the set would hold four by the
  // end.
  for (let time = 0; time < 3; time++) await returnToApp();
  expect(watches.size).toBe(1);
  await act(() => watches.forEach(({ reportPosition }) => reportPosition(at(-23))));
  expect(screen.getByText('at -23')).toBeOnTheScreen();
  expect(service.requestForegroundPermissionsAsync).not.toHaveBeenCalled();

  await unmount();
  // Lets pending promises finish, as a watch is handed over asynchronously and may be removed only
  // then.
  await act(async () => {});
  expect(watches.size).toBe(0);
});

test('the permission is requested once, and the return from its dialog does not start a new reading', async () => {
  setPermission({ granted: false, canAskAgain: true });
  // The dialog stays open until the test calls this, which answers the latest request.
  let closeDialog = () => {};
  service.requestForegroundPermissionsAsync.mockImplementation(
    () => new Promise((resolve) => (closeDialog = () => resolve({} as never))),
  );
  const { unmount } = await start();
  // The first return is from the dialog for notifications, the second from this one.
  for (let time = 0; time < 2; time++) await returnToApp();
  // Both returns came while the request was pending, so the provider ignored them.
  expect(service.getForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
  await act(async () => closeDialog());
  expect(screen.getByText('at -22')).toBeOnTheScreen();

  await returnToApp();
  expect(service.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(2);
  // The second request is still open at this point. Its answer finds the provider stopped, so no
  // second position is read.
  await unmount();
  await act(async () => closeDialog());
  expect(service.getCurrentPositionAsync).toHaveBeenCalledTimes(1);
});

test.each([
  ['answer', 'return to the app'],
  ['return to the app', 'answer'],
])(
  'several providers share one permission dialog, and do not open another if the %s comes before the %s',
  async (first) => {
    setPermission({ granted: false, canAskAgain: true });
    let refuse = () => {};
    const requestPermission = service.requestForegroundPermissionsAsync.mockImplementation(() => {
      // The dialog takes the app out of the foreground, so `refuseAndReturn` has to bring it back.
      leaveApp();
      return new Promise((resolve) => (refuse = () => resolve({} as never)));
    });
    const refuseAndReturn = async () => {
      if (first === 'return to the app') await returnToApp();
      await act(async () => refuse());
      if (first === 'answer') await returnToApp();
    };
    const screens = (...names: string[]) => names.map((name) => <LocationProvider key={name}>{null}</LocationProvider>);

    const { rerender } = await render(<>{screens('home')}</>);
    await refuseAndReturn();
    // The first provider keeps its key and stays mounted, so only the new one asks, which makes
    // the second dialog.
    await rerender(<>{screens('home', 'map')}</>);
    await refuseAndReturn();
    expect(requestPermission).toHaveBeenCalledTimes(2);
    // Both providers react to this return but share a dialog: the count goes from 2 to 3, not to
    // 4.
    await returnToApp();
    await refuseAndReturn();
    expect(requestPermission).toHaveBeenCalledTimes(3);
  },
);

test('after a final refusal the permission is not requested again, except once on a phone that has the refusal from a backup', async () => {
  // With no record of having asked on this phone, one request is made despite the final refusal.
  // The three returns add none.
  storage.remove('hasAskedForPosition');
  setPermission({ granted: false, canAskAgain: false });
  service.requestForegroundPermissionsAsync.mockResolvedValue({} as never);
  service.getCurrentPositionAsync.mockRejectedValue(new Error('refused'));
  service.watchPositionAsync.mockRejectedValue(new Error('refused'));
  await start();
  for (let time = 0; time < 3; time++) await returnToApp();
  // A failed reading reports null, which is shown as 'nowhere'.
  expect(screen.getByText('at nowhere')).toBeOnTheScreen();
  expect(service.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
});

test.each([
  ['in the dialog', { granted: false, canAskAgain: true }],
  ['in the settings', { granted: true, canAskAgain: true }],
])('a one-time permission, given %s, is requested again at the next start', async (_, before) => {
  const requestPermission = service.requestForegroundPermissionsAsync.mockResolvedValue({ granted: true } as never);
  storage.set('hasAskedForPosition', 'true');
  setPermission(before);
  const { unmount } = await start();
  await unmount();
  // Drops the calls of the first start, so that only the second one counts.
  requestPermission.mockClear();
  // The state after a one-time permission has run out: it's gone, and the system says it can't be
  // asked for again.
  setPermission({ granted: false, canAskAgain: false });
  await start();
  expect(requestPermission).toHaveBeenCalledTimes(1);
});

test('with location switched off no dialog opens, because each return from it would open it again', async () => {
  let dialogCount = 0;
  const refuse = async (options?: Location.LocationOptions): Promise<never> => {
    // Leaving the option out counts as a dialog too, because expo-location shows one by default.
    if (options?.mayShowUserSettingsDialog !== false) dialogCount++;
    throw new Error('switched off');
  };
  service.getCurrentPositionAsync.mockImplementation(refuse);
  service.watchPositionAsync.mockImplementation(refuse);
  await start();
  await returnToApp();
  // One reading at the start and one at the return: the provider keeps trying after a failure,
  // just without a dialog.
  expect(service.getCurrentPositionAsync).toHaveBeenCalledTimes(2);
  expect(dialogCount).toBe(0);
});
