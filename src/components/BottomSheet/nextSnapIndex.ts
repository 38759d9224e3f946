interface Drag {
  /** The heights of the snap points, lowest first. */
  snapHeights: number[];
  currentHeight: number;
  /** How far down the sheet was dragged, and its speed on release in points per millisecond. */
  distance: number;
  speed: number;
  isClosable: boolean;
}

/** Returns the index of the snap point nearest to where a dragged sheet was heading, or -1 if it should close. */
export function nextSnapIndex({ snapHeights, currentHeight, distance, speed, isClosable }: Drag): number {
  const target = currentHeight - distance - speed * 150;
  const gaps = snapHeights.map((height) => Math.abs(height - target));
  const nearest = gaps.indexOf(Math.min(...gaps));
  return isClosable && target < gaps[nearest]! ? -1 : nearest;
}
