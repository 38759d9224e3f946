interface Drag {
  /** The heights of the snap points, lowest first. */
  snapHeights: number[];
  current: number;
  /** How far down the sheet was dragged, and its speed on release in points per millisecond. */
  distance: number;
  speed: number;
  isClosable: boolean;
}

/**
 * The index of the snap point that a dragged sheet goes to, or -1 to close: the one nearest to where it was heading.
 */
export function nextSnapIndex({ snapHeights, current, distance, speed, isClosable }: Drag): number {
  const target = current - distance - speed * 150;
  const gaps = snapHeights.map((height) => Math.abs(height - target));
  const nearest = gaps.indexOf(Math.min(...gaps));
  return isClosable && target < gaps[nearest]! ? -1 : nearest;
}
