/**
 * Small texts that outlive the app. A device that refuses to write never stops the app. `storage` keeps what the device
 * chose; `cacheStorage` holds what can be asked for again, because the system may empty it between two runs.
 */
export interface KeyValueStore {
  get: (key: string) => string | null;
  set: (key: string, text: string) => void;
  remove: (key: string) => void;
}
