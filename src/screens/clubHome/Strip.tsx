import { useRef, type ReactNode } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { ScrollArrows } from '@/components/ScrollArrows/ScrollArrows';

interface StripProps {
  /** For items that don't fill the width. */
  justifyContent?: ViewStyle['justifyContent'];
  gap: number;
  children: ReactNode;
}

/** A row of items that scrolls horizontally if they don't fit. */
export function Strip({ justifyContent, gap, children }: StripProps) {
  const scroller = useRef<ScrollView>(null);
  return (
    <View>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ flexGrow: 0 }}
        contentContainerStyle={{ flexGrow: 1, justifyContent, gap, paddingHorizontal: 16, paddingVertical: 2 }}
      >
        {children}
      </ScrollView>
      <ScrollArrows scroller={scroller} />
    </View>
  );
}
