/*
 * Exports the native module behind a thin layer, or undefined if the build lacks it, so callers
 * have to check for that. Four operations reach the module only on Android, and two have their
 * rejections converted.
 */
import { NativeModules, Platform } from 'react-native';
import type { AntiFraud, ClearSaleModule } from './types';

const nativeModule: ClearSaleModule | null | undefined = NativeModules.ClearSaleModule;

type NativeFailure = { message?: string; userInfo?: { statusCode?: number } };
/**
 * Moves the status code to where callers can read it: `userInfo.statusCode` 503 becomes `code`
 * 503. Without `userInfo`, the code is undefined.
 */
const rejectWithCode = ({ message, userInfo }: NativeFailure) =>
  Promise.reject(Object.assign(new Error(message), { code: userInfo?.statusCode }));

export const bridge = (module: ClearSaleModule): ClearSaleModule => ({
  // On iOS the module has nothing to start or stop.
  start: async (fingerprint) => (Platform.OS === 'android' ? module.start(fingerprint) : undefined),
  // Resolves on other systems too, so callers needn't tell them apart.
  stop: async (fingerprint) => (Platform.OS === 'android' ? module.stop(fingerprint) : undefined),
  generateSessionId: (fingerprint) => module.generateSessionId(fingerprint),
  collectDeviceInformation: (fingerprint, id) => module.collectDeviceInformation(fingerprint, id).catch(rejectWithCode),
  sendEvent: (...values) => module.sendEvent(...values).catch(rejectWithCode),
  allowAppList: async () => (Platform.OS === 'android' ? module.allowAppList() : undefined),
  allowGeoLocation: async () => (Platform.OS === 'android' ? module.allowGeoLocation() : undefined),
});

export const ClearSaleBridge: AntiFraud = nativeModule ? bridge(nativeModule) : undefined;
