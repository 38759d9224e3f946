import type { SecretStore } from './types';

/** Browsers throw if the shopper blocks storage: a secret then counts as never saved. */
const attempt = <T>(action: () => T): T | null => {
  try {
    return action();
  } catch {
    return null;
  }
};

/** Browsers have no secure store: secrets last as long as the tab. */
export const secrets: SecretStore = {
  get: (key) => attempt(() => sessionStorage.getItem(key)),
  set: (key, secret) =>
    void attempt(() => (secret === null ? sessionStorage.removeItem(key) : sessionStorage.setItem(key, secret))),
  surviveUninstall: false,
};
