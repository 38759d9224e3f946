export interface Device {
  /** Null where the app is neither of the two, as in a desktop browser. */
  os: 'android' | 'ios' | null;
  osVersion: string;
  model: string;
  /** Of the installed app, as the system reports it. */
  appVersion: string;
}
