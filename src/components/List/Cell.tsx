import { memo, type ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import type { BoxStyleProps } from '@/theme';

interface CellProps<Item> {
  item: Item;
  index: number;
  renderItem: (item: Item, index: number) => ReactNode;
}

const PlainCell = ({ item, index, renderItem }: CellProps<unknown>) => renderItem(item, index);

/** Memoised: a new page only renders its own cells. */
export const Cell = memo(PlainCell) as <Item>(props: CellProps<Item>) => ReactNode;

type SpacedCellProps<Item> = CellProps<Item> & Pick<BoxStyleProps, 'gap'>;

const PlainSpacedCell = ({ item, index, renderItem, gap }: SpacedCellProps<unknown>) => (
  <Container pb={gap}>{renderItem(item, index)}</Container>
);

/** Memoised with the gap below it: in browsers a list renders all of its rows again whenever one comes into view. */
export const SpacedCell = memo(PlainSpacedCell) as <Item>(props: SpacedCellProps<Item>) => ReactNode;
