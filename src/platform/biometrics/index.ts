import { AuthenticationType, authenticateAsync, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { storage } from '@/platform/storage';
import type { Biometrics } from './types';

export type { Credential } from './types';

const KEY = 'biometricCredential';
/** Says that a login is kept. To look into the secure store would ask for the finger. */
const FLAG = 'hasBiometricCredential';

const bound = (authenticationPrompt: string): SecureStore.SecureStoreOptions => ({
  requireAuthentication: true,
  authenticationPrompt,
  keychainService: KEY,
  keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
});

/** Android asks for the finger whenever its secure store is used, iOS only when something is read or changed. */
const asksWhenSaving = Platform.OS === 'android';

export const biometrics: Biometrics = {
  async readKind() {
    if (!SecureStore.canUseBiometricAuthentication()) return null;
    const kinds = await supportedAuthenticationTypesAsync();
    return kinds.includes(AuthenticationType.FINGERPRINT) ? 'fingerprint' : 'face';
  },
  async prompt(promptMessage, cancelLabel) {
    if (asksWhenSaving) return true;
    return (await authenticateAsync({ promptMessage, cancelLabel, disableDeviceFallback: true })).success;
  },
  has: () => storage.get(FLAG) !== null,
  async read(message) {
    const text = await SecureStore.getItemAsync(KEY, bound(message));
    if (!text) storage.remove(FLAG);
    return text ? JSON.parse(text) : null;
  },
  async save(credential, message) {
    // iOS asks before it changes an entry, but not before it adds one.
    if (!asksWhenSaving) await biometrics.forget();
    try {
      await SecureStore.setItemAsync(KEY, JSON.stringify(credential), bound(message));
    } catch (problem) {
      if ((problem as { code?: string }).code === 'ERR_AUTHENTICATION') return false;
      throw problem;
    }
    storage.set(FLAG, 'true');
    return true;
  },
  async forget() {
    storage.remove(FLAG);
    await SecureStore.deleteItemAsync(KEY, { keychainService: KEY });
  },
};
