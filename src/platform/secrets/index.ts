import * as SecureStore from 'expo-secure-store';
import type { SecretStore } from './types';

/** The system's encryption key may be gone, as after a restored backup: the secret then counts as never saved. */
const attempt = <T>(action: () => T): T | null => {
  try {
    return action();
  } catch {
    return null;
  }
};

export const secrets: SecretStore = {
  get: (key) => attempt(() => SecureStore.getItem(key)) || null,
  // An empty string means none: deletion is asynchronous, and could remove a secret that's saved right after it.
  set: (key, secret) => void attempt(() => SecureStore.setItem(key, secret ?? '')),
  // The keychain of iOS keeps them when the app is deleted; Android doesn't.
  surviveUninstall: true,
};
