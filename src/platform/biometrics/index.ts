import { AuthenticationType, authenticateAsync, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { storage } from '@/platform/storage';
import type { Biometrics } from './types';

export type { Credential } from './types';

const KEY = 'biometricCredential';
/** Marks that a login is saved: to look it up in the secure store would prompt for the fingerprint. */
const HAS_CREDENTIAL = 'hasBiometricCredential';

const optionsFor = (authenticationPrompt: string): SecureStore.SecureStoreOptions => ({
  requireAuthentication: true,
  authenticationPrompt,
  keychainService: KEY,
  keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
});

/** Android prompts for the fingerprint whenever its secure store is used, iOS only when an entry is read or changed. */
const promptsOnSave = Platform.OS === 'android';

export const biometrics: Biometrics = {
  async readKind() {
    if (!SecureStore.canUseBiometricAuthentication()) return null;
    const kinds = await supportedAuthenticationTypesAsync();
    return kinds.includes(AuthenticationType.FINGERPRINT) ? 'fingerprint' : 'face';
  },
  async prompt(promptMessage, cancelLabel) {
    if (promptsOnSave) return true;
    return (await authenticateAsync({ promptMessage, cancelLabel, disableDeviceFallback: true })).success;
  },
  has: () => storage.get(HAS_CREDENTIAL) !== null,
  async read(message) {
    const text = await SecureStore.getItemAsync(KEY, optionsFor(message));
    if (!text) storage.remove(HAS_CREDENTIAL);
    return text ? JSON.parse(text) : null;
  },
  async save(credential, message) {
    // iOS prompts before it changes an entry, but not before it adds one.
    if (!promptsOnSave) await biometrics.remove();
    try {
      await SecureStore.setItemAsync(KEY, JSON.stringify(credential), optionsFor(message));
    } catch (error) {
      if ((error as { code?: string }).code === 'ERR_AUTHENTICATION') return false;
      throw error;
    }
    storage.set(HAS_CREDENTIAL, 'true');
    return true;
  },
  async remove() {
    storage.remove(HAS_CREDENTIAL);
    await SecureStore.deleteItemAsync(KEY, { keychainService: KEY });
  },
};
