import { memo, type ReactNode } from 'react';

interface CellProps<Item> {
  item: Item;
  index: number;
  draw: (item: Item, index: number) => ReactNode;
}

const Drawn = ({ item, index, draw }: CellProps<unknown>) => draw(item, index);

/** Draws its item once: a page that arrives draws only its own cells. */
export const Cell = memo(Drawn) as <Item>(props: CellProps<Item>) => ReactNode;
