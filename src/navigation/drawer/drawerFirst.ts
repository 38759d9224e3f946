import type { NavigationState, Router } from '@react-navigation/native';
import { navigationRef } from '@/navigation/navigationRef';

export const isDrawerOpen = (state?: NavigationState) =>
  (state?.history as { type: string }[] | undefined)?.some(({ type }) => type === 'drawer') ?? false;

/**
 * For the navigators inside the drawer navigator: while the drawer is open, they leave Back to it, so that it closes.
 */
export const drawerFirst = (router: Router<any, any>): Partial<Router<any, any>> => ({
  getStateForAction: (state, action, options) =>
    action.type === 'GO_BACK' && isDrawerOpen(navigationRef.current?.getRootState())
      ? null
      : router.getStateForAction(state, action, options),
});
