interface Pull {
  /** The heights at which the sheet may rest, lowest first. */
  rests: number[];
  current: number;
  /** How far down it was pulled, and how fast (points a millisecond) it was let go. */
  distance: number;
  speed: number;
  isClosable: boolean;
}

/** The index of the height that a pulled sheet goes to, or -1 where it closes: what's nearest to where it was heading. */
export function restAfterPull({ rests, current, distance, speed, isClosable }: Pull): number {
  const aim = current - distance - speed * 150;
  const gaps = rests.map((height) => Math.abs(height - aim));
  const nearest = gaps.indexOf(Math.min(...gaps));
  return isClosable && aim < gaps[nearest]! ? -1 : nearest;
}
