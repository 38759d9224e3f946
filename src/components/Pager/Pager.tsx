import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  PixelRatio,
  Platform,
  type ScrollView,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { ScrollArrows } from '@/components/ScrollArrows/ScrollArrows';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useWidth } from '@/hooks/useWidth';
import { useNativeDriver } from '@/utils/nativeDriver';
import { homeSlot, isFarFromHome, slotCount, slotOf } from './slots';
import { snapping } from './snapping';

export interface PagerHandle {
  show: (page: number) => void;
  /** Moves to the next page, or to the previous one. */
  step: (by: 1 | -1) => void;
}

export interface PagerProps {
  ref?: Ref<PagerHandle>;
  /** Each needs a key. */
  pages: ReactElement[];
  /** For pages with nothing to press: makes the pager itself focusable, so that the arrow keys can turn them. */
  tabIndex?: 0;
  /** The page to start with. */
  from?: number;
  /** After the last page comes the first. */
  isLoop?: boolean;
  /** Returns the width of a page in a pager of the given width. If it's less, the neighbouring pages show too. */
  pageWidth?: (width: number) => number;
  /** The opacity of the neighbouring pages. */
  sideOpacity?: number;
  /** Shows arrow buttons to shoppers with a mouse. */
  hasArrows?: boolean;
  /** Called on each movement: 1.5 is halfway between the second page and the third. In a loop it counts slots. */
  onMove?: (position: number) => void;
  /** Called when a page has come to rest, but not for those passed on the way. */
  onRest?: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A page is at rest after this many ms without a movement. */
const REST_DELAY = 80;

/** Hidden from screen readers and keyboards. */
const hidden = { 'aria-hidden': true, inert: true } as ViewProps;

/** Lets `offset` follow the scrolling, on the native thread where the platform can. */
const useScrollEvent = (offset: Animated.Value, listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => void) =>
  Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver, listener });

/** Makes a page fainter and smaller the farther it is from the middle. */
function sideStyle(offset: Animated.Value, middle: number, width: number, opacity: number) {
  const interpolateTo = (value: number) =>
    offset.interpolate({
      inputRange: [middle - width, middle, middle + width],
      outputRange: [value, 1, value],
      extrapolate: 'clamp',
    });
  return { opacity: interpolateTo(opacity), transform: [{ scale: interpolateTo(0.95) }] };
}

/** Pages side by side that are swiped one by one: banners, tabs, the steps of a tutorial. */
export function Pager({
  ref,
  pages,
  tabIndex,
  from = 0,
  isLoop: wantsLoop = false,
  pageWidth: widthOf,
  sideOpacity,
  hasArrows = false,
  onMove,
  onRest,
  style,
}: PagerProps) {
  const [width, onLayout] = useWidth();
  const pageWidth = widthOf?.(width) ?? width;
  const isLoop = wantsLoop && pages.length > 1;
  // In a loop of two pages, each has the other one on both sides, so both are rendered twice.
  const rendered = isLoop && pages.length === 2 ? [...pages, ...pages] : pages;
  const slots = slotCount(rendered.length, isLoop);

  const scroller = useRef<ScrollView>(null);
  const [slot, setSlot] = useState(() => homeSlot(from, rendered.length, isLoop));
  const [start] = useState({ x: slot * pageWidth, y: 0 });
  const [offset] = useState(() => new Animated.Value(start.x));
  const reduceMotion = useReducedMotion();

  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(restTimer.current), []);

  const scrollTo = (next: number, animated: boolean) => {
    const target = Math.min(Math.max(next, 0), slots - 1);
    // `onRest` must not report the page that is being left.
    if (animated && target !== slot) clearTimeout(restTimer.current);
    scroller.current?.scrollTo({ x: target * pageWidth, animated: animated && !reduceMotion });
  };
  useImperativeHandle(ref, () => ({
    show: (page) => scrollTo(slotOf(page, slot, rendered.length, isLoop), true),
    step: (by) => scrollTo(slot + by, true),
  }));

  const keepPosition = useEffectEvent(() => scrollTo(slot, false));
  useLayoutEffect(() => keepPosition(), [pageWidth]);

  const handleRest = (position: number) => {
    const next = Math.round(position);
    if (Math.abs(position - next) > 0.02) return;
    if (isFarFromHome(next, isLoop)) scrollTo(homeSlot(next % rendered.length, rendered.length, isLoop), false);
    onRest?.(next % pages.length);
  };

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // When the window is resized, the pages move before they get their new width.
    if (Math.abs(nativeEvent.layoutMeasurement.width - width) >= 1) return;
    const position = nativeEvent.contentOffset.x / pageWidth;
    setSlot(Math.min(Math.max(Math.round(position), 0), slots - 1));
    onMove?.(position);
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => handleRest(position), REST_DELAY);
  };

  const sidePadding = (width - pageWidth) / 2;
  return (
    <View style={style} onLayout={onLayout}>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        tabIndex={tabIndex}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={useScrollEvent(offset, handleScroll)}
        contentOffset={start}
        // Android truncates this to whole pixels. A width a hair below one would lose a whole pixel for each page, and
        // far into a loop that adds up to a banner's width.
        snapToInterval={Platform.OS === 'android' ? pageWidth + 0.5 / PixelRatio.get() : pageWidth}
        disableIntervalMomentum
        decelerationRate="fast"
        style={snapping.scroller}
        contentContainerStyle={{ width: slots * pageWidth + 2 * sidePadding, paddingHorizontal: sidePadding }}
      >
        {rendered.map((page, index) => {
          const pageSlot = slotOf(index, slot, rendered.length, isLoop);
          const isDouble = index >= pages.length;
          const animatedStyle =
            sideOpacity !== undefined && sideStyle(offset, pageSlot * pageWidth, pageWidth, sideOpacity);
          return (
            <Animated.View
              key={`${page.key}${isDouble ? '-double' : ''}`}
              {...((isLoop ? isDouble : true) && pageSlot !== slot && hidden)}
              // Browsers don't scroll to the focused page if part of it is already visible.
              onFocus={() => pageSlot !== slot && scrollTo(pageSlot, true)}
              style={[snapping.page, { width: pageWidth, left: (pageSlot - index) * pageWidth }, animatedStyle]}
            >
              {page}
            </Animated.View>
          );
        })}
      </Animated.ScrollView>
      {hasArrows && <ScrollArrows scroller={scroller} />}
    </View>
  );
}
