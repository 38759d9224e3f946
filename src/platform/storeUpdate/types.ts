export interface StoreUpdate {
  /** Whether the store has a newer version. Rejects where nobody knows, as on a device without a store. */
  isDue: () => Promise<boolean>;
  /** A forced one takes the screen until it's installed, where the system can do that; the other runs beside the app. */
  start: (options: { isForced: boolean }) => Promise<void>;
}
