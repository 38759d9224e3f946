import { navigationRef } from '@/navigation/navigationRef';

/** The screen on top, or the open tab; none while they aren't there yet. The lists within a screen aren't screens. */
export function shownScreen(): string | undefined {
  const top = navigationRef.getRootState()?.routes[0]?.state?.routes.at(-1);
  if (top?.name !== 'tab_menu') return top?.name;
  const tabs = top.state;
  return tabs ? tabs.routes.at(tabs.index ?? -1)?.name : (top.params as { screen?: string } | undefined)?.screen;
}
