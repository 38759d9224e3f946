export interface Position {
  coords: { latitude: number; longitude: number };
}

export interface Location {
  /**
   * Requests the permission if necessary. Calls `onLeave` before the dialog opens, and resolves once the app is back in
   * the foreground.
   */
  requestPermission: (onLeave: () => void) => Promise<void>;
  /** Rejects without a permission. */
  getPosition: () => Promise<Position>;
  /** Returns a function that stops watching. */
  watchPosition: (onMove: (position: Position) => void) => () => void;
}
