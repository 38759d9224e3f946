import {
  NavigationRouteContext,
  StackActions,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { use } from 'react';
import { captureError } from '@/analytics/crashReports';
import { cacheAccess } from '@/client/cache';
import { SCREEN_OPEN } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
import type { RouteArguments, RouteName, RouteParams } from './routes';

/** These open as tabs, which have no header: alone in the stack, they would leave an iPhone without a way back. */
const tabs = new Set(['home', 'club_home', 'more']);

/** The arguments of `navigate` for a route that comes from data: a tab is reached through its navigator. */
export const navigateArgs = (route: string, params: object = {}): [name: string, params: object] =>
  tabs.has(route) ? ['tab_menu', { screen: `tab_${route}` }] : [route, params];

/** Each of these opens on top of the last one, so that Back leads through all that the shopper has looked at. */
const alwaysNew = new Set(['product_details', 'search']);

type Navigate = <Name extends RouteName>(route: Name, ...params: RouteArguments<Name>) => void;

/** Moves between screens. Name the screen's own route to type its params: `useNavigator<'search'>().params`. */
export function useNavigator<Own extends RouteName = RouteName>() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // Undefined outside the screens, as in the shared sheet.
  const route = use(NavigationRouteContext);

  /**
   * Does nothing while the screen is covered: a late response or a second press would open the next screen twice, or
   * close another one.
   */
  const ifFocused = (action: () => void) => {
    if (navigation.isFocused()) action();
  };
  const openNew = (name: string, params: object = {}) =>
    ifFocused(() => navigation.dispatch(StackActions.push(name, params)));
  const open = (name: string, params: object = {}) =>
    alwaysNew.has(name) ? openNew(name, params) : navigation.navigate(name, params, { pop: true });
  /** Opens the route, or goes back to it if it's already open; a product or a search always opens a new screen. */
  const navigate: Navigate = (name, ...[params]) => open(name, params);
  /** Always opens a new screen, even on top of one of the same route. */
  const push: Navigate = (name, ...[params]) => openNew(name, params);
  /** On a tab it opens the screen above instead: replacing would remove all tabs, with no way back to them. */
  const replace: Navigate = (name, ...[params]) =>
    navigation.getState()?.type === 'tab'
      ? ifFocused(() => open(name, params))
      : navigation.dispatch(StackActions.replace(name, params ?? {}));

  /** For routes that come from data, which may name one that doesn't exist. */
  const navigateGeneric = ({ route, params }: { route: string; params?: object }) => {
    try {
      open(...navigateArgs(route, params));
    } catch (error) {
      const text = error instanceof Error ? error.message : String(error);
      captureError(`[UseNavigator::Error::onNavigateGeneric]: ${text}`);
    }
  };

  /** Opens the home of the side, club or shop, that was used last. */
  const navigateHome = () => {
    const isInStore = cacheAccess.readQuery(SCREEN_OPEN)?.screenOpen === ScreenOpenTypes.InPlace;
    navigate('tab_menu', { screen: isInStore ? 'tab_club_home' : 'tab_home' });
  };

  return {
    navigate,
    push,
    replace,
    back: () => ifFocused(() => navigation.goBack()),
    navigateGeneric,
    navigateHome,
    params: (route?.params ?? {}) as Partial<RouteParams[Own]>,
    routeName: route?.name,
  };
}
