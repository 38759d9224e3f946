export interface Position {
  coords: { latitude: number; longitude: number };
}

export interface Location {
  /** Asks where an answer is still open. `onLeave` runs first if the question takes the shopper out of the app. */
  askPermission: (onLeave: () => void) => Promise<void>;
  /** Rejects without a permission. */
  getPosition: () => Promise<Position>;
  /** Gives the function that ends the reports. */
  watchPosition: (onMove: (position: Position) => void) => () => void;
}
