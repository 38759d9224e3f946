import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { StatusBar, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The height that is left for content below the status bar and the header, less an offset. */
export function useAvailableHeight(offset = 0) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const header = use(HeaderHeightContext) ?? 0;
  return height - top - offset - (StatusBar.currentHeight ?? 0) - header;
}
