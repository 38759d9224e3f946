import type { Frame } from '@/hooks/useWindowFrame';

export interface Size {
  width: number;
  height: number;
}

const GAP = 4;
/** The minimum distance between the menu and the edges of the window. */
const EDGE = 8;
const HEADER_EDGE = 16;

const within = (value: number, highest: number) => Math.max(EDGE, Math.min(value, highest));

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

  const side = toRight ? button.x : window.width - button.width - button.x;
  const place = within(isHeader ? HEADER_EDGE : side, window.width - EDGE - menu.width);
  return { y: within(y, lowest), ...(toRight ? { left: place } : { right: place }) };
}
