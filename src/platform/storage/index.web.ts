import type { KeyValueStore } from './types';

/** Browsers refuse storage if it's full or the shopper blocks it: the app then works without it. */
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
