import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

interface HeadedProps {
  head: ReactNode;
  /** A list, or whatever else scrolls by itself. */
  children: ReactNode;
}

/** What stays above a list. Where it would leave that too little room, as with large letters, it scrolls by itself. */
export const Headed = ({ head, children }: HeadedProps) => (
  <>
    {/* A tap on an iPhone's clock leads to the top of the list, as long as nothing else wants it. */}
    <ScrollView scrollsToTop={false} alwaysBounceVertical={false} style={{ flexGrow: 0 }}>
      {head}
    </ScrollView>
    <View style={{ flex: 1, minHeight: 150 + 50 * useWindowDimensions().fontScale }}>{children}</View>
  </>
);
