import { useEffect, useRef, useState, type ReactNode } from 'react';
import { PixelRatio, View } from 'react-native';
import { Pager, type PagerHandle } from '@/components/Pager/Pager';
import { slotOf } from '@/components/Pager/slots';
import { useReducedMotion } from '@/hooks/useReducedMotion';

interface SnapCarouselProps<Item> {
  data: readonly Item[];
  /** Slides that aren't near the middle can do without their picture. */
  renderItem: (item: Item, isNear: boolean) => ReactNode;
  keyExtractor: (item: Item, index: number) => string;
  /** The width of a slide divided by its height. */
  aspectRatio?: number;
  configs?: {
    /** Makes a single slide as wide as if there were several, to match another carousel above or below it. */
    hasMultipleBanners?: boolean;
    inactiveSlideOpacity?: number;
    /** Arrow buttons for a mouse, below the slides. */
    hasArrows?: boolean;
  };
}

const ADVANCE_INTERVAL = 5000;

/**
 * Banners, one in the middle and its neighbours at the sides. They advance by themselves, except while someone touches,
 * hovers over or focuses them.
 */
export function SnapCarousel<Item>(props: SnapCarouselProps<Item>) {
  // Remounted when the number of slides changes, to start with the first one.
  return <Slides key={props.data.length} {...props} />;
}

function Slides<Item>({
  data,
  renderItem,
  keyExtractor,
  aspectRatio,
  configs: { hasMultipleBanners = false, inactiveSlideOpacity = 0.7, hasArrows = true } = {},
}: SnapCarouselProps<Item>) {
  const pager = useRef<PagerHandle>(null);
  const [isPaused, setIsPaused] = useState(false);
  const [middle, setMiddle] = useState(0);
  const reduceMotion = useReducedMotion();
  const isSingle = data.length < 2;
  const pause = () => setIsPaused(true);
  const resume = () => setIsPaused(false);
  const isNear = (index: number) => Math.abs(slotOf(index, middle, data.length, true) - middle) <= 1;

  useEffect(() => {
    if (isSingle || isPaused || reduceMotion) return;
    const timer = setInterval(() => pager.current?.step(1), ADVANCE_INTERVAL);
    return () => clearInterval(timer);
  }, [isSingle, isPaused, reduceMotion]);

  return (
    <View
      onTouchStart={pause}
      onTouchEnd={resume}
      onTouchCancel={resume}
      onPointerEnter={pause}
      onPointerLeave={resume}
      onFocus={pause}
      onBlur={resume}
    >
      <Pager
        ref={pager}
        isLoop
        hasArrows={hasArrows}
        onMove={(position) => setMiddle(Math.round(position))}
        sideOpacity={inactiveSlideOpacity}
        pageWidth={(width) =>
          PixelRatio.roundToNearestPixel(isSingle && !hasMultipleBanners ? width - 20 : width * 0.85)
        }
        pages={data.map((item, index) => (
          <View key={keyExtractor(item, index)} style={{ aspectRatio }}>
            {renderItem(item, isNear(index))}
          </View>
        ))}
      />
    </View>
  );
}
