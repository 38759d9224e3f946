/**
 * Strings that are saved between runs. A write that fails never stops the app. `storage` is for what only the device
 * knows; `cacheStorage` is for what can be fetched again, because the system may empty it between two runs.
 */
export interface KeyValueStore {
  get: (key: string) => string | null;
  set: (key: string, text: string) => void;
  remove: (key: string) => void;
}
