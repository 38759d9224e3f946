import { useEffect, useEffectEvent, useRef, useState, type ComponentProps, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Cell } from '@/components/List/Cell';
import { ScrollArrows } from '@/components/ScrollArrows/ScrollArrows';
import { useIsStartupOver } from '@/hooks/useIsStartupOver';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useWidth } from '@/hooks/useWidth';
import { splitKitStyle, useTheme, type KitStyleProps } from '@/theme';

interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  keyExtractor: (item: Item, index: number) => string;
  /** How many slides fit the width, fractions included. By default each slide is as wide as its content. */
  slidesPerView?: number;
  spaceBetween?: KitStyleProps['ml'];
  paddingHorizontal?: KitStyleProps['px'];
  /** The index of the slide to scroll to, counting the featured one. */
  currentIndex?: number;
  /** Rendered before the other slides, once it has an id. */
  featuredItem?: { id?: string | null } | null;
  renderFeaturedItem?: () => ReactNode;
  /**
   * For slides that are slow to render: renders only the visible ones first, then those up to one width ahead, two at
   * a time.
   */
  hasHeavySlides?: boolean;
  lastItemWidth?: number;
  minWidth?: KitStyleProps['minWidth'];
  ListEmptyComponent?: ComponentProps<typeof FlatList>['ListEmptyComponent'];
}

const RETRY_DELAY = 500;

/** A row of slides that scrolls horizontally. */
export function Carousel<Item>({
  data,
  renderItem,
  keyExtractor,
  slidesPerView,
  spaceBetween = 't2',
  paddingHorizontal = 't0',
  currentIndex = 0,
  featuredItem,
  renderFeaturedItem,
  hasHeavySlides = false,
  lastItemWidth,
  minWidth,
  ListEmptyComponent,
}: CarouselProps<Item>) {
  const theme = useTheme();
  const reduceMotion = useReducedMotion();
  const isStartupOver = useIsStartupOver();
  const list = useRef<FlatList>(null);
  const [width, onLayout] = useWidth();
  const slideWidth = slidesPerView && width / slidesPerView;
  const { style: contentStyle } = splitKitStyle({ px: paddingHorizontal, minWidth }, theme);

  const featured = featuredItem?.id ? [{ key: `featured ${featuredItem.id}`, item: undefined }] : [];
  const slides = [...featured, ...data.map((item, index) => ({ key: keyExtractor(item, index), item }))];

  const [attempt, setAttempt] = useState(0);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const retryIn = (delay: number) => {
    clearTimeout(retry.current);
    retry.current = setTimeout(() => setAttempt(attempt + 1), delay);
  };
  const scrollTo = useEffectEvent((index: number) => {
    const viewOffset = Number(contentStyle.paddingHorizontal) || 0;
    list.current?.scrollToIndex({ index, viewOffset, animated: !reduceMotion });
  });
  const canScroll = currentIndex > 0 && currentIndex < slides.length;
  useEffect(() => {
    if (canScroll) scrollTo(currentIndex);
    return () => {
      clearTimeout(retry.current);
      retry.current = undefined;
    };
  }, [currentIndex, canScroll, attempt]);

  return (
    <View onLayout={onLayout}>
      <FlatList
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        data={slides}
        keyExtractor={({ key }) => key}
        renderItem={({ item: { item }, index }) =>
          item === undefined ? (
            <>{renderFeaturedItem?.()}</>
          ) : (
            <Container
              ml={index ? spaceBetween : undefined}
              width={(index === slides.length - 1 && lastItemWidth) || slideWidth}
            >
              <Cell item={item} index={index} renderItem={renderItem} />
            </Container>
          )
        }
        initialNumToRender={currentIndex + (slidesPerView ? Math.ceil(slidesPerView + (hasHeavySlides ? 0 : 1)) : 10)}
        {...(hasHeavySlides && { windowSize: 3, maxToRenderPerBatch: 2 })}
        // At start-up, nothing is rendered ahead.
        {...(!isStartupOver && { windowSize: 1 })}
        ListEmptyComponent={ListEmptyComponent}
        onScrollToIndexFailed={({ index, averageItemLength }) => {
          // `FlatList` can't scroll to a slide that it hasn't measured yet: scroll near it first, then try again.
          list.current?.scrollToOffset({ offset: index * averageItemLength, animated: !reduceMotion });
          retryIn(RETRY_DELAY);
        }}
        // The slides have just been measured, or will be in the same task.
        onContentSizeChange={() => retry.current && retryIn(0)}
        style={styles.list}
        contentContainerStyle={contentStyle}
      />
      <ScrollArrows scroller={list} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 0 } });
