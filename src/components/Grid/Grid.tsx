import { Fragment, useState, type ReactElement, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Cell } from '@/components/List/Cell';
import { List, type ListProps } from '@/components/List/List';
import { useTheme } from '@/theme';
import { columnsIn, rowsOf } from './columns';

type GridProps<Item> = Omit<ListProps<Item>, 'placeholder' | 'initialNumToRender'> & {
  /** In place of the number that fits. */
  columns?: number;
  /** Of one cell. */
  placeholder: ReactNode;
};

const placeholders = [0, 1, 2, 3, 4, 5];

/** Cards side by side, the more the wider the window. Otherwise it's a list. */
export function Grid<Item>({
  items,
  renderItem,
  keyExtractor,
  placeholder,
  columns: wanted,
  gap = 't4',
  ...props
}: GridProps<Item>) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const { space } = useTheme();
  const columns = wanted ?? columnsIn(width, Number(space[gap]));

  return (
    <View style={{ flex: 1 }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <List
        maxWidth="100%"
        initialNumToRender={4}
        {...props}
        gap={gap}
        items={rowsOf(items, columns)}
        keyExtractor={(_, rowIndex) => String(rowIndex)}
        renderItem={(row, rowIndex) => (
          <Row columns={columns} gap={gap}>
            {row.map((item, column) => {
              const index = rowIndex * columns + column;
              return <Cell key={keyExtractor(item, index)} item={item} index={index} draw={renderItem} />;
            })}
          </Row>
        )}
        placeholder={rowsOf(placeholders, columns).map((row) => (
          <Container key={row[0]} pb={gap}>
            <Row columns={columns} gap={gap}>
              {row.map((cell) => (
                <Fragment key={cell}>{placeholder}</Fragment>
              ))}
            </Row>
          </Container>
        ))}
      />
    </View>
  );
}

interface RowProps {
  columns: number;
  gap: GridProps<unknown>['gap'];
  children: ReactElement[];
}

/** Cards of one width, also in a last row that isn't full. */
const Row = ({ columns, gap, children }: RowProps) => (
  <Container flexDirection="row" gap={gap}>
    {Array.from({ length: columns }, (_, column) => (
      <Container key={children[column]?.key ?? column} flex={1}>
        {children[column]}
      </Container>
    ))}
  </Container>
);
