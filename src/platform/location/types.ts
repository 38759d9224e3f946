export interface Position {
  coords: { latitude: number; longitude: number };
}

export interface Location {
  /** Asks where an answer is still open. `onLeave` runs before the question, and the promise lasts until she's back. */
  askPermission: (onLeave: () => void) => Promise<void>;
  /** Rejects without a permission. */
  getPosition: () => Promise<Position>;
  /** Gives the function that ends the reports. */
  watchPosition: (onMove: (position: Position) => void) => () => void;
}
