/*
 * Emits the keyboard's events by hand and checks which pair, "Will" or "Did", moves `visible` for
 * a platform and its options.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { useKeyboardVisibility } from './useKeyboardVisibility';

const send = (event: string) => act(async () => DeviceEventEmitter.emit(event, {}));

afterEach(() => jest.restoreAllMocks());

test.each([
  ['ios', undefined, 'Will', 'Did'],
  ['ios', { useDidShow: true, useDidHide: true }, 'Did', 'Will'],
  ['android', undefined, 'Did', 'Will'],
] as const)('on %s, with %j, it follows the "%s" events', async (os, options, followed, ignored) => {
  jest.replaceProperty(Platform, 'OS', os);
  const { result } = await renderHook(() => useKeyboardVisibility(options));

  // The ignored event comes first, while `visible` is still false: a hook that listened to both
  // pairs would fail here.
  await send(`keyboard${ignored}Show`);
  expect(result.current.visible).toBe(false);
  await send(`keyboard${followed}Show`);
  expect(result.current.visible).toBe(true);
  await send(`keyboard${followed}Hide`);
  expect(result.current.visible).toBe(false);

  // No Hide event follows this time, so `dismiss` has to set `visible` to false itself.
  await send(`keyboard${followed}Show`);
  await act(async () => result.current.dismiss());
  expect(result.current.visible).toBe(false);
});
