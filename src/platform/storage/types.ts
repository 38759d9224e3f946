/** Small texts that outlive the app. A device that refuses to write never stops the app. */
export interface KeyValueStore {
  get: (key: string) => string | null;
  set: (key: string, text: string) => void;
  remove: (key: string) => void;
}
