import { HeaderHeightContext } from '@react-navigation/elements';
import { createContext, use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const AboveTabsContext = createContext(false);

/** Returns the insets that a screen has to respect itself: a header covers the top one, the tab bar the bottom one. */
export function useUncoveredInsets() {
  const { top, bottom } = useSafeAreaInsets();
  return { top: use(HeaderHeightContext) ? 0 : top, bottom: use(AboveTabsContext) ? 0 : bottom };
}
