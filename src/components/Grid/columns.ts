import { breakpoint } from '@/theme/tokens';

/** Returns the number of columns: two on a phone, and on wider screens as many as leave each card enough room. */
export function columnsIn(width: number, gap: number) {
  if (width < breakpoint.sm) return 2;
  const cell = width < breakpoint.md ? 130 : 150;
  return Math.floor((width + gap) / (cell + gap));
}

/** Splits the items into rows. */
export const rowsOf = <Item>(items: readonly Item[], columns: number) =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );
