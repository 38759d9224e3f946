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
  /** Where a refused permission can be given after all. A page can't open those of its browser. */
  openSettings?: () => void;
}
