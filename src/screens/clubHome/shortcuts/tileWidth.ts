/** Between two tiles. */
export const GAP = 8;

/** A short word fits, at letters of the usual size. */
const LEAST = 60;

interface Strip {
  width: number;
  places: number;
  isScrolling: boolean;
  /** How much larger than usual the reader wants letters. */
  fontScale: number;
}

/** So wide that `places` tiles fill the strip; one that scrolls needs no room at its end. */
export const tileWidth = ({ width, places, isScrolling, fontScale }: Strip) =>
  Math.max((width - (isScrolling ? 24 : 32) - (places - 1) * GAP) / places, LEAST * fontScale);
