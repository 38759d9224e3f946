export interface AppUpdate {
  /** Whether the app store has a newer version. Rejects if that's unknown, as on a device without an app store. */
  isAvailable: () => Promise<boolean>;
  /**
   * A forced update blocks the app until it's installed, if the system supports that. Any other runs in the background.
   */
  start: (options: { isForced: boolean }) => Promise<void>;
}
