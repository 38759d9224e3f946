import { type ComponentProps, type ReactElement, type ReactNode, type Ref } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { PullToRefresh } from '@/components/PullToRefresh/PullToRefresh';
import { useLongPressLock } from '@/hooks/useLongPressLock';
import { FormScrollView } from '@/platform/keyboard';
import { readingColumn, splitKitStyle, useTheme, type BoxStyleProps, type Color } from '@/theme';
import { translate } from '@/translations';
import { SpacedCell } from './Cell';
import { entriesOf, stickyIndices, type Entry, type Section } from './entries';
import { Sticky } from './Sticky';

export type { Section };
export type ListHandle = Pick<FlatList, 'scrollToEnd' | 'scrollToOffset'>;

export type ListProps<Item> = BoxStyleProps &
  Pick<
    ComponentProps<typeof FlatList>,
    | 'initialNumToRender'
    | 'onEndReachedThreshold'
    | 'onScroll'
    | 'showsVerticalScrollIndicator'
    // 0 where no row can be pressed: the keyboard then scrolls the list itself.
    | 'tabIndex'
    | 'testID'
    | 'windowSize'
    | 'maxToRenderPerBatch'
    | 'updateCellsBatchingPeriod'
  > & {
    ref?: Ref<ListHandle>;
    items?: readonly Item[];
    /** In place of `items`. An item's index counts within its section. */
    sections?: readonly Section<Item>[];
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
    /** The header stays at the top instead. It needs a ground of its own. */
    stickyHeader?: boolean;
    footer?: ReactNode;
    /** For a list with fields: the one that has the focus stays so far above the keyboard. */
    keyboardGap?: number;
    /** Asks for the next page, once each time the shopper comes near the end. */
    onGetMore?: () => void;
    loadingMore?: boolean;
    /** The next page didn't come: the end of the list offers another try. */
    hasPageFailed?: boolean;
    spinnerColor?: Color;
    /** The list was pulled down. */
    onRefresh?: () => void;
    isRefreshing?: boolean;
  };

/** Rows that are drawn as they come into view. Space around them and the gap between them come as tokens. */
export function List<Item>({
  ref,
  items = [],
  sections,
  renderItem,
  keyExtractor,
  loading = false,
  placeholder,
  empty,
  failure,
  header,
  stickyHeader = false,
  footer,
  keyboardGap,
  onGetMore,
  loadingMore = false,
  hasPageFailed = false,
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

  const entries = entriesOf(sections ?? [{ key: '', data: items }], keyExtractor);
  const sticky = stickyIndices(entries, Boolean(header), stickyHeader);
  const isEmpty = !entries.some((entry) => 'item' in entry);
  const hasFields = keyboardGap !== undefined;
  return (
    <FlatList
      ref={ref as Ref<FlatList>}
      data={entries}
      // Not the list's own gap, which would also stand around the rows that aren't drawn.
      renderItem={({ item: entry }: { item: Entry<Item> }) =>
        'node' in entry ? (
          entry.sticky ? (
            <Sticky>{entry.node}</Sticky>
          ) : (
            <>{entry.node}</>
          )
        ) : (
          <SpacedCell gap={gap} item={entry.item} index={entry.index} draw={renderItem} />
        )
      }
      ListHeaderComponent={header as ReactElement}
      stickyHeaderIndices={sticky}
      ListFooterComponentStyle={isEmpty && styles.rest}
      ListFooterComponent={
        <>
          {isEmpty && (failure ?? empty) !== null && <Container flexGrow={1}>{failure ?? empty}</Container>}
          {footer}
          {onGetMore && (
            // It always has its room: a list that grew by the spinner would ask for the next page again.
            <Container height={40} alignItems="center" justifyContent="center">
              {loadingMore ? (
                <ActivityIndicator
                  aria-label={translate('accessibility.loading')}
                  size="small"
                  color={theme.palette[spinnerColor] ?? spinnerColor}
                />
              ) : (
                hasPageFailed && (
                  <Button size="sm" onPress={onGetMore}>
                    error.try_again
                  </Button>
                )
              )}
            </Container>
          )}
        </>
      }
      onEndReached={() => !isEmpty && onGetMore?.()}
      onEndReachedThreshold={0.5}
      refreshControl={onRefresh && <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
      keyboardShouldPersistTaps="handled"
      {...(hasFields && { renderScrollComponent: (own) => <FormScrollView {...own} keyboardGap={keyboardGap} /> })}
      // Android's clipping detaches a header that sticks, and a field with its focus.
      {...((hasFields || sticky.length > 0) && { removeClippedSubviews: false })}
      // Without rows the list itself takes the focus, so that the keyboard can scroll it.
      tabIndex={isEmpty && !failure ? 0 : undefined}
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
  rest: { flexGrow: 1 },
  // In a wide window lines stay readable.
  content: { flexGrow: 1, ...readingColumn },
});
