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
  /** The page after the one in the middle, or before it. */
  step: (by: 1 | -1) => void;
}

export interface PagerProps {
  ref?: Ref<PagerHandle>;
  /** Each with a key. */
  pages: ReactElement[];
  /** For pages with nothing to press: the arrow keys turn them once the pager has the focus. */
  tabIndex?: 0;
  /** The page to start with. */
  from?: number;
  /** After the last page comes the first. */
  isLoop?: boolean;
  /** In a pager of that width; with less than all of it, the pages beside the middle one show too. */
  pageWidth?: (width: number) => number;
  /** Of the pages beside the middle one. */
  sideOpacity?: number;
  /** Buttons at the sides for those who have a mouse only. */
  hasArrows?: boolean;
  /** Told with each movement: 1.5 is half way from the second page to the third. */
  onMove?: (position: number) => void;
  /** A page has come to rest. Pages passed on the way don't count. */
  onRest?: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** So many milliseconds without a movement, and a page is at rest. */
const REST = 80;

/** Out of reach of screen reader and keyboard. */
const hidden = { 'aria-hidden': true, inert: true } as ViewProps;

/** Moves `offset` without the help of JavaScript where the platform can. */
const useScrollEvent = (offset: Animated.Value, listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => void) =>
  Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver, listener });

/** Fainter and smaller the farther it is from the middle. */
function aside(offset: Animated.Value, middle: number, width: number, opacity: number) {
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
  // In a loop of two pages the same page stands on both sides of the other, so each is drawn twice.
  const shown = isLoop && pages.length === 2 ? [...pages, ...pages] : pages;
  const slots = slotCount(shown.length, isLoop);

  const scroller = useRef<ScrollView>(null);
  const [slot, setSlot] = useState(() => homeSlot(from, shown.length, isLoop));
  const [start] = useState({ x: slot * pageWidth, y: 0 });
  const [offset] = useState(() => new Animated.Value(start.x));
  const isStill = useReducedMotion();

  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  const scrollTo = (next: number, animated: boolean) => {
    const inside = Math.min(Math.max(next, 0), slots - 1);
    // The page that is being left must not be told as the one at rest.
    if (animated && inside !== slot) clearTimeout(resting.current);
    scroller.current?.scrollTo({ x: inside * pageWidth, animated: animated && !isStill });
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
    // A window that changes its size moves the pages before they have their new width.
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
        // Android cuts this to whole pixels. A page a hair below one would lose a whole pixel, and far along a loop the lost
        // ones add up to a banner's width.
        snapToInterval={Platform.OS === 'android' ? pageWidth + 0.5 / PixelRatio.get() : pageWidth}
        disableIntervalMomentum
        decelerationRate="fast"
        style={snapping.scroller}
        contentContainerStyle={{ width: slots * pageWidth + 2 * side, paddingHorizontal: side }}
      >
        {shown.map((page, index) => {
          const at = slotOf(index, slot, shown.length, isLoop);
          const isDouble = index >= pages.length;
          const look = sideOpacity !== undefined && aside(offset, at * pageWidth, pageWidth, sideOpacity);
          return (
            <Animated.View
              key={`${page.key}${isDouble ? '-double' : ''}`}
              {...((isLoop ? isDouble : true) && at !== slot && hidden)}
              // Browsers don't scroll to the focused page if a bit of it shows already.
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
