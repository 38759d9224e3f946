export interface Device {
  /** Null where the app is neither of the two, as in a desktop browser. */
  os: 'android' | 'ios' | null;
  osVersion: string;
}
