import { navigationRef } from '@/navigation/navigationRef';

/**
 * Returns the name of the screen on top, or of the open tab; undefined until there's one. Routes within a screen don't
 * count.
 */
export function currentScreen(): string | undefined {
  const top = navigationRef.getRootState()?.routes[0]?.state?.routes.at(-1);
  if (top?.name !== 'tab_menu') return top?.name;
  const tabs = top.state;
  return tabs ? tabs.routes.at(tabs.index ?? -1)?.name : (top.params as { screen?: string } | undefined)?.screen;
}
