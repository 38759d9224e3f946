import type { Frame } from '@/hooks/useFrame';

export interface Size {
  width: number;
  height: number;
}

const GAP = 4;
/** What stays free between the menu and the edges of the window. */
const EDGE = 8;
const HEADER_EDGE = 16;

const within = (value: number, highest: number) => Math.max(EDGE, Math.min(value, highest));

/** Where the menu of a button opens: below it, or above it where there's no room, and never outside the window. */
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
