import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ListHandle } from '@/components/List/List';

/** The totals are in view within this many points of the end. */
const NEAR_END = 350;
/** A list that hasn't grown for this many ms has rendered its last row. */
const SETTLE_TIME = 1000;

/** Returns whether the end of a list is out of view, and a function that scrolls to it. */
export function useScrollToEnd() {
  const ref = useRef<ListHandle>(null);
  const metrics = useRef({ content: 0, window: 0, offset: 0, followEndUntil: 0 });
  const [isFarFromEnd, setIsFarFromEnd] = useState(false);

  const update = (change: Partial<typeof metrics.current>) => {
    const { content, window, offset } = Object.assign(metrics.current, change);
    setIsFarFromEnd(window > 0 && content - offset - window >= NEAR_END);
  };
  const goToEnd = () => {
    metrics.current.followEndUntil = Date.now() + SETTLE_TIME;
    ref.current?.scrollToOffset({ offset: metrics.current.content });
  };

  const listProps = {
    ref,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) =>
      update({ window: nativeEvent.layout.height }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      update({ offset: nativeEvent.contentOffset.y }),
    // A virtualised list grows while it scrolls towards its end, so the target moves.
    onContentSizeChange: (_: number, content: number) => {
      update({ content });
      if (Date.now() < metrics.current.followEndUntil) goToEnd();
    },
  };
  return { listProps, isFarFromEnd, goToEnd };
}
