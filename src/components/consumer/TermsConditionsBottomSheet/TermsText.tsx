import { useImperativeHandle, useRef, type Ref } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';
import { ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { RenderHtml } from '@/components/RenderHtml/RenderHtml';

const CLOSE_TO_END = 30;

export interface TermsTextHandle {
  scrollToEnd: () => void;
}

interface TermsTextProps {
  ref: Ref<TermsTextHandle>;
  children?: string | null;
  /** Runs when the end of the text has been seen. */
  onEnd: () => void;
}

export function TermsText({ ref, children, onEnd }: TermsTextProps) {
  const seen = useRef({ content: 0, visible: 0, offset: 0 });
  const scroller = useRef<PlatformScrollView>(null);
  const wantsEnd = useRef(false);
  useImperativeHandle(ref, () => ({
    scrollToEnd() {
      wantsEnd.current = true;
      scroller.current?.scrollToEnd();
    },
  }));

  const look = (change: Partial<typeof seen.current>) => {
    const { content, visible, offset } = Object.assign(seen.current, change);
    // A text that isn't drawn yet has no height.
    if (content && visible && content - visible - offset < CLOSE_TO_END) onEnd();
  };

  return (
    <ScrollView
      ref={scroller as never}
      // The keyboard must be able to scroll it to its end.
      tabIndex={0}
      testID="termsFlatListScroll"
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => look({ visible: nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => {
        // The text is drawn a moment after its sheet: who asked for its end before that still gets there.
        if (wantsEnd.current) scroller.current?.scrollToEnd();
        look({ content });
      }}
      onScroll={({ nativeEvent }) => look({ offset: nativeEvent.contentOffset.y })}
    >
      <RenderHtml>{children}</RenderHtml>
    </ScrollView>
  );
}
