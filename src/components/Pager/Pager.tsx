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
  /** Set it if the pages have nothing to press: the arrow keys can then turn them once the pager is focused. */
  tabIndex?: 0;
  /** The page to start with. */
  from?: number;
  /** After the last page comes the first. */
  isLoop?: boolean;
  /** The width of a page in a pager of this width. If it's less, the neighbouring pages show too. */
  pageWidth?: (width: number) => number;
  /** The opacity of the neighbouring pages. */
  sideOpacity?: number;
  /** Arrow buttons for a mouse. */
  hasArrows?: boolean;
  /** Called on each movement: 1.5 is halfway between the second page and the third. */
  onMove?: (position: number) => void;
  /** Called when a page has come to rest, but not for those passed on the way. */
  onRest?: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A page is at rest after this many ms without a movement. */
const REST = 80;

/** Hidden from screen readers and keyboards. */
const hidden = { 'aria-hidden': true, inert: true } as ViewProps;

/** Animates `offset` on the native thread where the platform can. */
const useScrollEvent = (offset: Animated.Value, listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => void) =>
  Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver, listener });

/** The farther a page is from the middle, the fainter and smaller. */
function sideStyle(offset: Animated.Value, middle: number, width: number, opacity: number) {
  const away = (value: number) =>
    offset.interpolate({
      inputRange: [middle - width, middle, middle + width],
      outputRange: [value, 1, value],
      extrapolate: 'clamp',
    });
  return { opacity: away(opacity), transform: [{ scale: away(0.95) }] };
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
  const shown = isLoop && pages.length === 2 ? [...pages, ...pages] : pages;
  const slots = slotCount(shown.length, isLoop);

  const scroller = useRef<ScrollView>(null);
  const [slot, setSlot] = useState(() => homeSlot(from, shown.length, isLoop));
  const [start] = useState({ x: slot * pageWidth, y: 0 });
  const [offset] = useState(() => new Animated.Value(start.x));
  const reduceMotion = useReducedMotion();

  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  const scrollTo = (next: number, animated: boolean) => {
    const inside = Math.min(Math.max(next, 0), slots - 1);
    // `onRest` must not report the page that is being left.
    if (animated && inside !== slot) clearTimeout(resting.current);
    scroller.current?.scrollTo({ x: inside * pageWidth, animated: animated && !reduceMotion });
  };
  useImperativeHandle(ref, () => ({
    show: (page) => scrollTo(slotOf(page, slot, shown.length, isLoop), true),
    step: (by) => scrollTo(slot + by, true),
  }));

  const keepPlace = useEffectEvent(() => scrollTo(slot, false));
  useLayoutEffect(() => keepPlace(), [pageWidth]);

  const rest = (position: number) => {
    const next = Math.round(position);
    if (Math.abs(position - next) > 0.02) return;
    if (isFarFromHome(next, isLoop)) scrollTo(homeSlot(next % shown.length, shown.length, isLoop), false);
    onRest?.(next % pages.length);
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // When the window is resized, the pages move before they get their new width.
    if (Math.abs(nativeEvent.layoutMeasurement.width - width) >= 1) return;
    const position = nativeEvent.contentOffset.x / pageWidth;
    setSlot(Math.min(Math.max(Math.round(position), 0), slots - 1));
    onMove?.(position);
    clearTimeout(resting.current);
    resting.current = setTimeout(() => rest(position), REST);
  };

  const side = (width - pageWidth) / 2;
  return (
    <View style={style} onLayout={onLayout}>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        tabIndex={tabIndex}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={useScrollEvent(offset, follow)}
        contentOffset={start}
        // Android truncates this to whole pixels. A width a hair below one would lose a whole pixel for each page, and
        // far into a loop that adds up to a banner's width.
        snapToInterval={Platform.OS === 'android' ? pageWidth + 0.5 / PixelRatio.get() : pageWidth}
        disableIntervalMomentum
        decelerationRate="fast"
        style={snapping.scroller}
        contentContainerStyle={{ width: slots * pageWidth + 2 * side, paddingHorizontal: side }}
      >
        {shown.map((page, index) => {
          const at = slotOf(index, slot, shown.length, isLoop);
          const isDouble = index >= pages.length;
          const look = sideOpacity !== undefined && sideStyle(offset, at * pageWidth, pageWidth, sideOpacity);
          return (
            <Animated.View
              key={`${page.key}${isDouble ? '-double' : ''}`}
              {...((isLoop ? isDouble : true) && at !== slot && hidden)}
              // Browsers don't scroll to the focused page if part of it is already visible.
              onFocus={() => at !== slot && scrollTo(at, true)}
              style={[snapping.page, { width: pageWidth, left: (at - index) * pageWidth }, look]}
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
