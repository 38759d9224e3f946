import { type ComponentProps, type ReactElement, type ReactNode } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import { Container } from '@/components/Container/Container';
import { useLongPressLock } from '@/hooks/useLongPressLock';
import { splitKitStyle, useTheme, type BoxStyleProps, type Color } from '@/theme';
import { Cell } from './Cell';

export type ListProps<Item> = BoxStyleProps &
  Pick<ComponentProps<typeof FlatList>, 'initialNumToRender' | 'onEndReachedThreshold' | 'testID'> & {
    items: readonly Item[];
    /** Called again for a row only when its item or this function has changed. */
    renderItem: (item: Item, index: number) => ReactNode;
    keyExtractor: (item: Item, index: number) => string;
    /** The first page is on its way: `placeholder` shows in place of everything else. */
    loading?: boolean;
    /** In the shape and size of what comes. */
    placeholder: ReactNode;
    /** In place of the rows when there are none. */
    empty: ReactNode;
    /** In place of `empty` after a request that failed: it says so and offers another try. */
    failure?: ReactNode;
    /** Above the rows; it scrolls with them. */
    header?: ReactNode;
    footer?: ReactNode;
    /** Asks for the next page, once each time the shopper comes near the end. */
    onGetMore?: () => void;
    loadingMore?: boolean;
    spinnerColor?: Color;
    /** Pulled down on phones; browsers have no such gesture. */
    onRefresh?: () => void;
    isRefreshing?: boolean;
  };

/** Rows that are drawn as they come into view. Space around them and the gap between them come as tokens. */
export function List<Item>({
  items,
  renderItem,
  keyExtractor,
  loading = false,
  placeholder,
  empty,
  failure,
  header,
  footer,
  onGetMore,
  loadingMore = false,
  spinnerColor = 'client.primary.backgroundColor',
  onRefresh,
  isRefreshing = false,
  gap,
  ...props
}: ListProps<Item>) {
  const theme = useTheme();
  const { isLocked } = useLongPressLock();
  const { style, rest } = splitKitStyle(props, theme);
  const content = [styles.content, style];

  if (loading) return <Container style={content}>{placeholder}</Container>;
  return (
    <FlatList
      data={items}
      keyExtractor={keyExtractor}
      // Not the list's own gap, which would also stand around the rows that aren't drawn.
      renderItem={({ item, index }) => (
        <Container pb={gap}>
          <Cell item={item} index={index} draw={renderItem} />
        </Container>
      )}
      ListHeaderComponent={header as ReactElement}
      ListEmptyComponent={<Container flexGrow={1}>{failure ?? empty}</Container>}
      ListFooterComponent={
        <>
          {footer}
          {onGetMore && (
            // It always has its room: a list that grew by the spinner would ask for the next page again.
            <Container height={40} justifyContent="center">
              {loadingMore && <ActivityIndicator size="small" color={theme.palette[spinnerColor] ?? spinnerColor} />}
            </Container>
          )}
        </>
      }
      onEndReached={() => items.length > 0 && onGetMore?.()}
      onEndReachedThreshold={0.5}
      onRefresh={onRefresh}
      refreshing={isRefreshing}
      scrollEnabled={!isLocked}
      scrollEventThrottle={16}
      maxToRenderPerBatch={5}
      updateCellsBatchingPeriod={32}
      windowSize={7}
      {...rest}
      style={styles.list}
      contentContainerStyle={content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // In a wide window lines stay readable.
  content: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center' },
});
