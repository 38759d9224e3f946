import { useRef, useState } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { useWindowDimensions } from 'react-native';

/** How near the end of the content the next page is requested, in points. */
const NEAR_END = 30;

/** Watches a screen's scrolling, for the end of the content and for the screen's `Intersect`. */
export function useScrolling(onEndReached?: () => void) {
  const { height: windowHeight } = useWindowDimensions();
  const [isIntersecting, setIsIntersecting] = useState(false);
  const metrics = useRef({ point: 0, offset: 0, height: 0, content: 0, reportedEnd: 0 });

  const check = () => {
    const { point, offset, height, content, reportedEnd } = metrics.current;
    const bottom = offset + (height || windowHeight);
    if (point) setIsIntersecting(point <= bottom);
    if (!height || !content) return;

    const remaining = content - bottom;
    // After scrolling back up, the shopper can request the same page again: the last request may have failed.
    if (remaining > height / 2) metrics.current.reportedEnd = 0;
    if (remaining >= NEAR_END || reportedEnd === content) return;
    metrics.current.reportedEnd = content;
    onEndReached?.();
  };
  const update = (changes: Partial<typeof metrics.current>) => {
    Object.assign(metrics.current, changes);
    check();
  };

  return {
    isIntersecting,
    onIntersectionPointChanged: (point: number) => update({ point }),
    onScroll: ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
      update({ offset: contentOffset.y, height: layoutMeasurement.height, content: contentSize.height }),
    onLayout: (height: number) => update({ height }),
    onContentSizeChange: (content: number) => update({ content }),
  };
}
