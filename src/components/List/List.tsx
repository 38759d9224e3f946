import { useState, type ComponentProps, type ReactElement, type ReactNode, type Ref } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, type ViewToken } from 'react-native';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { PullToRefresh } from '@/components/PullToRefresh/PullToRefresh';
import { useLongPressLock } from '@/hooks/useLongPressLock';
import { FormScrollView } from '@/platform/keyboard';
import { readingColumn, splitKitStyle, useTheme, type BoxStyleProps, type Color } from '@/theme';
import { translate } from '@/translations';
import { useLatest } from '@/utils/useLatest';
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
    // 0 if no row can be pressed, so that the keyboard can scroll the list itself.
    | 'tabIndex'
    | 'testID'
    | 'windowSize'
    | 'maxToRenderPerBatch'
    | 'updateCellsBatchingPeriod'
  > & {
    ref?: Ref<ListHandle>;
    items?: readonly Item[];
    /** Replaces `items`. An item's index is the one within its section. */
    sections?: readonly Section<Item>[];
    /** Called again for a row only when its item or this function has changed. */
    renderItem: (item: Item, index: number) => ReactNode;
    keyExtractor: (item: Item, index: number) => string;
    /** The first page is loading: only `placeholder` shows. */
    loading?: boolean;
    /** Has the shape and size of the rows to come. */
    placeholder: ReactNode;
    /** Shown if there are no rows. */
    empty: ReactNode;
    /** Replaces `empty` after a failed request, with a message and a retry. */
    failure?: ReactNode;
    /** Shown above the rows, with which it scrolls. */
    header?: ReactNode;
    /** Keeps the header at the top instead. It then needs a background. */
    stickyHeader?: boolean;
    footer?: ReactNode;
    /** For a list with text fields: the distance between the focused one and the keyboard. */
    keyboardGap?: number;
    /** Fetches the next page. Called when the shopper gets near the end, sometimes twice for the same page. */
    onGetMore?: () => void;
    loadingMore?: boolean;
    /** The next page failed to load: the end of the list offers a retry. */
    hasPageFailed?: boolean;
    spinnerColor?: Color;
    /** Called when the list is pulled down. */
    onRefresh?: () => void;
    isRefreshing?: boolean;
  };

/** A virtualised list. Style props set the space around its rows and the gap between them. */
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
  const content = [readingColumn, style];
  const entries = entriesOf(sections ?? [{ key: '', data: items }], keyExtractor);
  const isEmpty = !entries.some((entry) => 'item' in entry);
  const getMore = () => {
    if (!isEmpty) onGetMore?.();
  };
  const latest = useLatest({ lastIndex: entries.length - 1, getMore, hasPageFailed });
  // In browsers, FlatList accepts no other function later.
  const [getMoreAtLastRow] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const { lastIndex, getMore, hasPageFailed } = latest.current;
    if (viewableItems.at(-1)?.index === lastIndex && !hasPageFailed) getMore();
  });

  if (loading) return <Container style={[styles.fill, content]}>{placeholder}</Container>;

  const sticky = stickyIndices(entries, Boolean(header), stickyHeader);
  const hasFields = keyboardGap !== undefined;
  return (
    <FlatList
      ref={ref as Ref<FlatList>}
      data={entries}
      // Each row has its own gap: a `gap` of the list would also surround the spacers of rows that aren't rendered.
      renderItem={({ item: entry }: { item: Entry<Item> }) =>
        'node' in entry ? (
          entry.sticky ? (
            <Sticky>{entry.node}</Sticky>
          ) : (
            <>{entry.node}</>
          )
        ) : (
          <SpacedCell gap={gap} item={entry.item} index={entry.index} renderItem={renderItem} />
        )
      }
      ListHeaderComponent={header as ReactElement}
      stickyHeaderIndices={sticky}
      ListFooterComponentStyle={isEmpty && styles.fill}
      ListFooterComponent={
        <>
          {isEmpty && (failure ?? empty) !== null && <Container flexGrow={1}>{failure ?? empty}</Container>}
          {footer}
          {onGetMore && (
            // Always keeps its space: if the spinner or the button's hit slop made the list grow, it would request the
            // next page again.
            <Container height={44} alignItems="center" justifyContent="center">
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
      onEndReached={getMore}
      onEndReachedThreshold={0.5}
      // FlatList only looks for the end while the list scrolls or grows. The last row may render later.
      onViewableItemsChanged={getMoreAtLastRow}
      refreshControl={onRefresh && <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
      keyboardShouldPersistTaps="handled"
      {...(hasFields && {
        renderScrollComponent: (scrollViewProps) => <FormScrollView {...scrollViewProps} keyboardGap={keyboardGap} />,
      })}
      // On Android, clipping would detach a sticky header, or a field that has the focus.
      {...((hasFields || sticky.length > 0) && { removeClippedSubviews: false })}
      // Without rows the list itself is focusable, so that the keyboard can scroll it.
      tabIndex={isEmpty && !failure ? 0 : undefined}
      scrollEnabled={!isLocked}
      scrollEventThrottle={16}
      maxToRenderPerBatch={5}
      updateCellsBatchingPeriod={32}
      windowSize={7}
      {...rest}
      style={styles.list}
      // Only an empty list fills the window, so that the height changes with the first rows.
      contentContainerStyle={[isEmpty && styles.fill, content]}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  fill: { flexGrow: 1 },
});
