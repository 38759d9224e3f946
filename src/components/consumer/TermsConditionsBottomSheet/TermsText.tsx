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
  const metrics = useRef({ content: 0, visible: 0, offset: 0 });
  const scrollView = useRef<PlatformScrollView>(null);
  const isEndRequested = useRef(false);
  useImperativeHandle(ref, () => ({
    scrollToEnd() {
      isEndRequested.current = true;
      scrollView.current?.scrollToEnd();
    },
  }));

  const update = (change: Partial<typeof metrics.current>) => {
    const { content, visible, offset } = Object.assign(metrics.current, change);
    // A text that hasn't rendered yet has no height.
    if (content && visible && content - visible - offset < CLOSE_TO_END) onEnd();
  };

  return (
    <ScrollView
      ref={scrollView as never}
      // Focusable, so that the keyboard can scroll it to its end.
      tabIndex={0}
      testID="termsFlatListScroll"
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => update({ visible: nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => {
        // The text renders a moment after its sheet, so a scroll to the end that was requested earlier is repeated.
        if (isEndRequested.current) scrollView.current?.scrollToEnd();
        update({ content });
      }}
      onScroll={({ nativeEvent }) => update({ offset: nativeEvent.contentOffset.y })}
    >
      <RenderHtml>{children}</RenderHtml>
    </ScrollView>
  );
}
