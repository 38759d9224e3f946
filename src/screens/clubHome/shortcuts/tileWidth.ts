/** Between two tiles. */
export const GAP = 8;

/** So wide that `places` tiles fill the strip; one that scrolls needs no room at its end. */
export const tileWidth = ({ width, places, isScrolling }: { width: number; places: number; isScrolling: boolean }) =>
  (width - (isScrolling ? 24 : 32) - (places - 1) * GAP) / places;
