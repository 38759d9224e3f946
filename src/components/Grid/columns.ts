import { breakpoint } from '@/theme/tokens';

/** Two on a phone, then as many as fit with room for a card in each. */
export function columnsIn(width: number, gap: number) {
  if (width < breakpoint.sm) return 2;
  const cell = width < breakpoint.md ? 130 : 150;
  return Math.floor((width + gap) / (cell + gap));
}

/** The items of each row, in their order. */
export const rowsOf = <Item>(items: readonly Item[], columns: number) =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );
