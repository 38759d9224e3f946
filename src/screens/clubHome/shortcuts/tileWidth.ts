/** Between two tiles. */
export const GAP = 8;

/** Fits a short word at the default font size. */
const MIN_WIDTH = 60;

interface Strip {
  width: number;
  visibleTiles: number;
  isScrolling: boolean;
  fontScale: number;
}

/** Returns the width at which `visibleTiles` tiles fill the strip. A scrolling strip needs no margin at its end. */
export const tileWidth = ({ width, visibleTiles, isScrolling, fontScale }: Strip) =>
  Math.max((width - (isScrolling ? 24 : 32) - (visibleTiles - 1) * GAP) / visibleTiles, MIN_WIDTH * fontScale);
