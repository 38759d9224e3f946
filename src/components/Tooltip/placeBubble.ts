import type { Frame } from '@/hooks/useWindowFrame';

export type Size = { width: number; height: number };

const GAP = 4;
const MARGIN = 8;

/**
 * Returns the position of the bubble: above the trigger if there's room, else to its right, else to its left, else in
 * the window's corner.
 */
export function placeBubble({ x, y, width, height }: Frame, bubble: Size, windowWidth: number) {
  const besideTop = Math.max(MARGIN, y + (height - bubble.height) / 2);
  const positions = [
    { top: y - bubble.height - GAP, left: x + (width - bubble.width) / 2 },
    { top: besideTop, left: x + width + GAP },
    { top: besideTop, left: x - bubble.width - GAP },
  ];
  return (
    positions.find(({ top, left }) => top > 0 && left > 0 && left + bubble.width < windowWidth) ?? { top: 0, left: 0 }
  );
}
