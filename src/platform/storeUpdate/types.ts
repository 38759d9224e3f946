export interface StoreUpdate {
  /** Whether the store has a newer version; false on a device that no store updates. */
  isDue: () => Promise<boolean>;
  /** A forced one takes the screen until it's installed, where the system can do that; the other runs beside the app. */
  start: (options: { isForced: boolean }) => Promise<void>;
}
