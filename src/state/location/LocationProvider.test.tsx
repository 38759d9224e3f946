import * as Location from 'expo-location';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from '@/components/Text/Text';
import { storage } from '@/platform/storage';
import { comeBack, leave, withAppState } from '@/testing/appState';
import { LocationProvider, useLocation } from './LocationProvider';

withAppState();

const service = jest.mocked(Location);
const at = (latitude: number) => ({ coords: { latitude, longitude: -47 } }) as Location.LocationObject;
const watches = new Set<{ tell: Location.LocationCallback }>();
const allow = (status: { granted: boolean; canAskAgain: boolean }) =>
  service.getForegroundPermissionsAsync.mockResolvedValue(status as Location.LocationPermissionResponse);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  watches.clear();
  allow({ granted: true, canAskAgain: true });
  service.getCurrentPositionAsync.mockResolvedValue(at(-22));
  service.watchPositionAsync.mockImplementation(async (_, onMove) => {
    const watch = { tell: onMove };
    watches.add(watch);
    return { remove: () => watches.delete(watch) };
  });
});

const Shown = () => <Text raw>{`at ${useLocation().position?.coords.latitude ?? 'nowhere'}`}</Text>;
const start = () =>
  render(
    <LocationProvider>
      <Shown />
    </LocationProvider>,
  );

test('the position is read, then watched once, however often the app is looked at', async () => {
  const { unmount } = await start();
  expect(await screen.findByText('at -22')).toBeOnTheScreen();
  for (let time = 0; time < 3; time++) await comeBack();
  expect(watches.size).toBe(1);
  await act(() => watches.forEach(({ tell }) => tell(at(-23))));
  expect(screen.getByText('at -23')).toBeOnTheScreen();
  expect(service.requestForegroundPermissionsAsync).not.toHaveBeenCalled();

  await unmount();
  await act(async () => {});
  expect(watches.size).toBe(0);
});

test('a question is asked once, and the way back from it is no new reading', async () => {
  allow({ granted: false, canAskAgain: true });
  let answer = () => {};
  service.requestForegroundPermissionsAsync.mockImplementation(
    () => new Promise((resolve) => (answer = () => resolve({} as never))),
  );
  const { unmount } = await start();
  // From the question for messages, then from this one.
  for (let time = 0; time < 2; time++) await comeBack();
  expect(service.getForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  expect(screen.getByText('at -22')).toBeOnTheScreen();

  await comeBack();
  expect(service.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(2);
  await unmount();
  await act(async () => answer());
  expect(service.getCurrentPositionAsync).toHaveBeenCalledTimes(1);
});

test.each([
  ['answer', 'way back'],
  ['way back', 'answer'],
])('several providers ask one question, and look no further when the %s comes before the %s', async (first) => {
  allow({ granted: false, canAskAgain: true });
  let refuse = () => {};
  const questions = service.requestForegroundPermissionsAsync.mockImplementation(() => {
    leave();
    return new Promise((resolve) => (refuse = () => resolve({} as never)));
  });
  const refuseAndComeBack = async () => {
    if (first === 'way back') await comeBack();
    await act(async () => refuse());
    if (first === 'answer') await comeBack();
  };
  const screens = (...names: string[]) => names.map((name) => <LocationProvider key={name}>{null}</LocationProvider>);

  const { rerender } = await render(<>{screens('home')}</>);
  await refuseAndComeBack();
  await rerender(<>{screens('home', 'map')}</>);
  await refuseAndComeBack();
  expect(questions).toHaveBeenCalledTimes(2);
  await comeBack();
  await refuseAndComeBack();
  expect(questions).toHaveBeenCalledTimes(3);
});

test('after a final refusal nobody is asked but on a phone that only knows of it by a backup, and nothing is known', async () => {
  storage.remove('hasAskedForPosition');
  allow({ granted: false, canAskAgain: false });
  service.requestForegroundPermissionsAsync.mockResolvedValue({} as never);
  service.getCurrentPositionAsync.mockRejectedValue(new Error('refused'));
  service.watchPositionAsync.mockRejectedValue(new Error('refused'));
  await start();
  for (let time = 0; time < 3; time++) await comeBack();
  expect(screen.getByText('at nowhere')).toBeOnTheScreen();
  expect(service.requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
});

test.each([
  ['when asked', { granted: false, canAskAgain: true }],
  ['in the settings', { granted: true, canAskAgain: true }],
])('a permission for one time, given %s, is asked for again at the next start', async (_, before) => {
  const questions = service.requestForegroundPermissionsAsync.mockResolvedValue({ granted: true } as never);
  storage.set('hasAskedForPosition', 'true');
  allow(before);
  const { unmount } = await start();
  await unmount();
  questions.mockClear();
  allow({ granted: false, canAskAgain: false });
  await start();
  expect(questions).toHaveBeenCalledTimes(1);
});

test('a phone whose location is switched off asks nothing, since each way back from the question would ask again', async () => {
  let questions = 0;
  const refuse = async (options?: Location.LocationOptions): Promise<never> => {
    if (options?.mayShowUserSettingsDialog !== false) questions++;
    throw new Error('switched off');
  };
  service.getCurrentPositionAsync.mockImplementation(refuse);
  service.watchPositionAsync.mockImplementation(refuse);
  await start();
  await comeBack();
  expect(service.getCurrentPositionAsync).toHaveBeenCalledTimes(2);
  expect(questions).toBe(0);
});
