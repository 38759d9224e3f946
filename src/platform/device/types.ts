export interface Device {
  /** Null where the app is neither of the two, as in a desktop browser. */
  os: 'android' | 'ios' | null;
  osVersion: string;
  /** By which the back end knows for whom an update is: on Android the level of its interfaces, such as 35 for 15. */
  osLevel: string;
  model: string;
  /** Of the installed app, as the system reports it. */
  appVersion: string;
}
