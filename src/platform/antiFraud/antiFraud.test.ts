/*
 * Wraps a mocked native module in `bridge` and checks which calls reach it on each system, and
 * what becomes of its rejections.
 */
import { Platform } from 'react-native';
import { bridge } from '.';
import { UserEventType } from './types';

/**
 * A plain object with the status code inside `userInfo`, which is where `bridge` looks for it.
 */
const failure = { message: 'offline', userInfo: { statusCode: 503 } };
const succeeding = () => jest.fn().mockResolvedValue(undefined);
const failing = () => jest.fn().mockRejectedValue(failure);
const nativeModule = () => ({
  start: succeeding(),
  stop: succeeding(),
  allowAppList: succeeding(),
  allowGeoLocation: succeeding(),
  generateSessionId: failing(),
  collectDeviceInformation: failing(),
  sendEvent: failing(),
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', 1],
  ['ios', 0],
] as const)('on %s, the operations that only Android has reach the native module %i time(s)', async (system, times) => {
  // `bridge` reads the system on each call, so replacing it here is enough. `afterEach` puts it
  // back.
  jest.replaceProperty(Platform, 'OS', system);
  const module = nativeModule();
  for (const operation of ['start', 'stop', 'allowAppList', 'allowGeoLocation'] as const) {
    await bridge(module)[operation]('key');
    expect(module[operation]).toHaveBeenCalledTimes(times);
  }
});

test('errors have their status code, except those of a new session', async () => {
  const module = nativeModule();
  const { generateSessionId, collectDeviceInformation, sendEvent } = bridge(module);
  const expected = { code: 503, message: 'offline' };
  // `toBe` asks for the very same object: this rejection is passed on as it is, while the next two
  // become new errors.
  await expect(generateSessionId('key')).rejects.toBe(failure);
  await expect(collectDeviceInformation('key', 'id')).rejects.toMatchObject(expected);
  await expect(sendEvent('key', UserEventType.OTHER, 'id')).rejects.toMatchObject(expected);
  expect(module.sendEvent).toHaveBeenCalledWith('key', 130, 'id');
});
