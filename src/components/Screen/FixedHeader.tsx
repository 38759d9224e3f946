import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

interface FixedHeaderProps {
  header: ReactNode;
  /** A list, or whatever else scrolls by itself. */
  children: ReactNode;
}

/**
 * Keeps a header fixed above a list. If that leaves the list too little room, as with large text, the header itself
 * scrolls.
 */
export const FixedHeader = ({ header, children }: FixedHeaderProps) => (
  <>
    {/* A tap on the iOS status bar scrolls the list to its top, unless another scroll view claims it too. */}
    <ScrollView scrollsToTop={false} alwaysBounceVertical={false} style={{ flexGrow: 0 }}>
      {header}
    </ScrollView>
    <View style={{ flex: 1, minHeight: 150 + 50 * useWindowDimensions().fontScale }}>{children}</View>
  </>
);
