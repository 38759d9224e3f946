import type { KeyValueStore } from './types';

/** Browsers refuse storage when it's full or when the shopper blocks it: the app then lives without. */
const attempt = <T>(action: () => T): T | null => {
  try {
    return action();
  } catch {
    return null;
  }
};

export const storage: KeyValueStore = {
  get: (key) => attempt(() => localStorage.getItem(key)),
  set: (key, text) => void attempt(() => localStorage.setItem(key, text)),
  remove: (key) => void attempt(() => localStorage.removeItem(key)),
};

export const cacheStorage = storage;
