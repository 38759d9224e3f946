export interface Device {
  /** Null on any other system, as in a desktop browser. */
  os: 'android' | 'ios' | null;
  osVersion: string;
  /**
   * The version by which the back end decides who needs an update: on Android the API level, such as 35 for Android 15.
   */
  osLevel: string;
  model: string;
  /** The version of the installed app, as the system reports it. */
  appVersion: string;
}
