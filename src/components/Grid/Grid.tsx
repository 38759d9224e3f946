/*
 * Turns a flat list of items into rows of cards and lets `List` scroll and render those rows. The
 * measured width and the gap determine the number of columns, unless it is given; `rowsOf` then
 * cuts the items, or the data of each section, into rows of that length. `List` therefore sees
 * rows where the caller passed items, and the callbacks here translate back: the caller's
 * `renderItem` and `keyExtractor` still get single items. A change of width regroups the items.
 */
import { Fragment, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Cell } from '@/components/List/Cell';
import { List, type ListProps } from '@/components/List/List';
import { useWidth } from '@/hooks/useWidth';
import { useTheme } from '@/theme';
import { columnsIn, rowsOf } from './columns';

/**
 * `placeholder` is replaced because it means something else here: the content of one cell, from
 * which the grid builds the rows that `List` gets.
 */
type GridProps<Item> = Omit<ListProps<Item>, 'placeholder'> & {
  /** Overrides the number of columns that fit. */
  columns?: number;
  /** Shown in each cell while loading. */
  placeholder: ReactNode;
};

/**
 * With two columns, for example, this makes six placeholders.
 */
const PLACEHOLDER_ROWS = 3;

/** A `List` with cards in columns: the wider the window, the more. */
export function Grid<Item>({
  items = [],
  sections,
  renderItem,
  keyExtractor,
  placeholder,
  columns: fixedColumns,
  gap = 't4',
  ...props
}: GridProps<Item>) {
  const [width, onLayout] = useWidth();
  const { space } = useTheme();
  // `gap` is the name of a token, but `columnsIn` calculates with its number. A given `columns`
  // must be at least 1: because of `??` a 0 would be used as it is, and `rowsOf` divides by it.
  const columns = fixedColumns ?? columnsIn(width, Number(space[gap]));

  // The order of the props matters: what comes before the spread is a default that callers can
  // override, while the props after it are tied to the rows and must win. A row has no identity of
  // its own, so its key is its position.
  return (
    <View style={{ flex: 1 }} onLayout={onLayout}>
      <List
        maxWidth="100%"
        initialNumToRender={4}
        // A slow phone can only render one row of cards between two frames.
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={16}
        {...props}
        gap={gap}
        items={rowsOf(items, columns)}
        sections={sections?.map((section) => ({ ...section, data: rowsOf(section.data, columns) }))}
        keyExtractor={(_, rowIndex) => String(rowIndex)}
        renderItem={(row, rowIndex) => (
          <Row columns={columns} gap={gap}>
            {row.map((item, column) => {
              // All rows before the last are full, so this undoes the split by `rowsOf`: with 3
              // columns, column 1 of row 2 holds item 2 * 3 + 1 = 7.
              const index = rowIndex * columns + column;
              // `Row` reads this key from the element and gives it to the box around the cell.
              return <Cell key={keyExtractor(item, index)} item={item} index={index} renderItem={renderItem} />;
            })}
          </Row>
        )}
        placeholder={Array.from({ length: PLACEHOLDER_ROWS }, (_, row) => (
          <Container key={row} pb={gap}>
            <Row columns={columns} gap={gap}>
              {Array.from({ length: columns }, (_, column) => (
                <Fragment key={column}>{placeholder}</Fragment>
              ))}
            </Row>
          </Container>
        ))}
      />
    </View>
  );
}

/**
 * `children` can be shorter than `columns`. The missing cells become empty boxes that still take
 * their share of the width: two cards in a row of three columns fill two thirds of it, not the
 * whole.
 */
interface RowProps {
  columns: number;
  gap: GridProps<unknown>['gap'];
  children: ReactElement[];
}

/** Cards of equal width, even if the last row isn't full. */
const Row = ({ columns, gap, children }: RowProps) => (
  <Container flexDirection="row" gap={gap}>
    {Array.from({ length: columns }, (_, column) => (
      <Container key={children[column]?.key ?? column} flex={1}>
        {children[column]}
      </Container>
    ))}
  </Container>
);
