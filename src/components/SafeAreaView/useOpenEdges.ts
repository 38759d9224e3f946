import { HeaderHeightContext } from '@react-navigation/elements';
import { createContext, use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const AboveTabsContext = createContext(false);

/** The insets that a screen has to keep clear itself: a header has taken the upper one, the tabs the lower. */
export function useOpenEdges() {
  const { top, bottom } = useSafeAreaInsets();
  return { top: use(HeaderHeightContext) ? 0 : top, bottom: use(AboveTabsContext) ? 0 : bottom };
}
