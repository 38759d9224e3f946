import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ListHandle } from '@/components/List/List';

/** Within so many points of the end, the totals are in view. */
const NEAR = 350;
/** A list that hasn't grown for so many milliseconds has drawn its last row. */
const SETTLED = 1000;

/** Tells whether a list's end is out of sight, and leads there. */
export function useWayDown() {
  const ref = useRef<ListHandle>(null);
  const seen = useRef({ content: 0, window: 0, offset: 0, headingUntil: 0 });
  const [isFarFromEnd, setIsFarFromEnd] = useState(false);

  const note = (change: Partial<typeof seen.current>) => {
    const { content, window, offset } = Object.assign(seen.current, change);
    setIsFarFromEnd(window > 0 && content - offset - window >= NEAR);
  };
  const goToEnd = () => {
    seen.current.headingUntil = Date.now() + SETTLED;
    ref.current?.scrollToOffset({ offset: seen.current.content });
  };

  const listProps = {
    ref,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) =>
      note({ window: nativeEvent.layout.height }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      note({ offset: nativeEvent.contentOffset.y }),
    // A virtualised list grows as its end comes near: the way down follows it.
    onContentSizeChange: (_: number, content: number) => {
      note({ content });
      if (Date.now() < seen.current.headingUntil) goToEnd();
    },
  };
  return { listProps, isFarFromEnd, goToEnd };
}
