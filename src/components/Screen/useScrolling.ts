import { useRef, useState } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { useWindowDimensions } from 'react-native';

/** Within so many points of the content's end, the next page is asked for. */
const NEAR_END = 30;

/** What a screen learns from its scroll area: the end of the content, and whether the marked element is in view. */
export function useScrolling(onEndReached?: () => void) {
  const { height: windowHeight } = useWindowDimensions();
  const [isIntersecting, setIsIntersecting] = useState(false);
  const seen = useRef({ point: 0, offset: 0, height: 0, content: 0, endTold: 0 });

  const look = () => {
    const { point, offset, height, content, endTold } = seen.current;
    const bottom = offset + (height || windowHeight);
    if (point) setIsIntersecting(point <= bottom);
    if (!height || !content) return;

    const left = content - bottom;
    // Once the shopper has scrolled back, the end asks for its page again: the last request may have failed.
    if (left > height / 2) seen.current.endTold = 0;
    if (left >= NEAR_END || endTold === content) return;
    seen.current.endTold = content;
    onEndReached?.();
  };
  const see = (news: Partial<typeof seen.current>) => {
    Object.assign(seen.current, news);
    look();
  };

  return {
    isIntersecting,
    onIntersectionPointChanged: (point: number) => see({ point }),
    onScroll: ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
      see({ offset: contentOffset.y, height: layoutMeasurement.height, content: contentSize.height }),
    onLayout: (height: number) => see({ height }),
    onContentSizeChange: (content: number) => see({ content }),
  };
}
