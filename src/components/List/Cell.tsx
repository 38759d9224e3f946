import { memo, type ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import type { BoxStyleProps } from '@/theme';

interface CellProps<Item> {
  item: Item;
  index: number;
  draw: (item: Item, index: number) => ReactNode;
}

const Drawn = ({ item, index, draw }: CellProps<unknown>) => draw(item, index);

/** Draws its item once: a page that arrives draws only its own cells. */
export const Cell = memo(Drawn) as <Item>(props: CellProps<Item>) => ReactNode;

type SpacedProps<Item> = CellProps<Item> & Pick<BoxStyleProps, 'gap'>;

const Spaced = ({ item, index, draw, gap }: SpacedProps<unknown>) => (
  <Container pb={gap}>{draw(item, index)}</Container>
);

/** With the gap below it. In browsers a list asks for all of its rows again whenever one comes into view. */
export const SpacedCell = memo(Spaced) as <Item>(props: SpacedProps<Item>) => ReactNode;
