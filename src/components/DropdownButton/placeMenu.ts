import type { Frame } from '@/hooks/useWindowFrame';

export interface Size {
  width: number;
  height: number;
}

const GAP = 4;
/** The minimum distance between the menu and the edges of the window. */
const EDGE = 8;
const HEADER_EDGE = 16;

const clamp = (value: number, highest: number) => Math.max(EDGE, Math.min(value, highest));

/** Positions the menu of a button: below it, or above it if there's no room, and never outside the window. */
export function placeMenu(
  button: Frame,
  menu: Size,
  window: Size,
  { toRight, isHeader }: { toRight: boolean; isHeader: boolean },
): { y: number; left?: number; right?: number } {
  const lowest = window.height - EDGE - menu.height;
  const below = button.y + button.height + GAP;
  const above = button.y - GAP - menu.height;
  const y = below > lowest && above >= EDGE ? above : below;

  const buttonOffset = toRight ? button.x : window.width - button.width - button.x;
  const menuOffset = clamp(isHeader ? HEADER_EDGE : buttonOffset, window.width - EDGE - menu.width);
  return { y: clamp(y, lowest), ...(toRight ? { left: menuOffset } : { right: menuOffset }) };
}
