import * as SecureStore from 'expo-secure-store';
import type { SecretStore } from './types';

/** The system's key may be gone, as after a restored backup: the secret then counts as never saved. */
const attempt = <T>(action: () => T): T | null => {
  try {
    return action();
  } catch {
    return null;
  }
};

export const secrets: SecretStore = {
  get: (key) => attempt(() => SecureStore.getItem(key)) || null,
  // The empty text stands for none: a deletion is asynchronous and could take away a secret that is saved right after it.
  set: (key, secret) => void attempt(() => SecureStore.setItem(key, secret ?? '')),
  // The keychain of iOS keeps them when the app is deleted; Android doesn't.
  outliveApp: true,
};
