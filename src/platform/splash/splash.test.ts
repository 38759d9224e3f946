/*
 * Checks what `hideSystemSplash` calls, and in which order, on iOS and on either side of Android's
 * API level 31.
 */
import * as SplashScreen from 'expo-splash-screen';
import { Platform } from 'react-native';
import { hideSystemSplash } from '.';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['ios', 18, ['hide']],
  ['android', 30, ['hide']],
  ['android', 31, ['setOptions', 'hide']],
] as const)('on %s %i, hiding the splash calls %j', async (system, version, expected) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  // Both mocks write to one list, which is what makes their order visible.
  const calls: string[] = [];
  for (const name of ['setOptions', 'hide'] as const)
    jest.spyOn(SplashScreen, name).mockImplementation(() => void calls.push(name));
  hideSystemSplash();
  expect(calls).toEqual(expected);
});
