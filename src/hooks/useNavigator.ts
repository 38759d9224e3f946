import {
  NavigationRouteContext,
  StackActions,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { use } from 'react';
import { captureProblem } from '@/analytics/crashReports';
import { cacheAccess } from '@/client/cache';
import { SCREEN_OPEN } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
import type { RouteArguments, RouteName, RouteParams } from './routes';

/** Without a header: alone in the stack, an iPhone would have no way back from them. */
const tabs = new Set(['home', 'club_home', 'more']);

/** Where a route stands that comes from data: its name and its params. */
export const placeOf = (route: string, params: object = {}): [name: string, params: object] =>
  tabs.has(route) ? ['tab_menu', { screen: `tab_${route}` }] : [route, params];

type Go = <Name extends RouteName>(route: Name, ...params: RouteArguments<Name>) => void;

/** The ways through the app. A screen names its own route to know its params: `useNavigator<'search'>().params`. */
export function useNavigator<Own extends RouteName = RouteName>() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // Absent in what stands beside the screens, such as the shared sheet.
  const route = use(NavigationRouteContext);

  /**
   * A late answer or a second press may ask for a step when its screen shows no more: it would open the next screen
   * twice, or take another one away.
   */
  const whileShown = (step: () => void) => {
    if (navigation.isFocused()) step();
  };
  const open = (name: string, params: object = {}) => navigation.navigate(name, params, { pop: true });
  /** Returns to the route where it's open already. */
  const navigate: Go = (name, ...[params]) => open(name, params);
  /** Always a new screen, also on top of one of the same route. */
  const push: Go = (name, ...[params]) => whileShown(() => navigation.dispatch(StackActions.push(name, params ?? {})));
  /** From a tab it opens above instead: it would take the place of all tabs, with no way back to them. */
  const replace: Go = (name, ...[params]) =>
    navigation.getState()?.type === 'tab'
      ? whileShown(() => open(name, params))
      : navigation.dispatch(StackActions.replace(name, params ?? {}));

  /** For routes that come from data, which may name one that doesn't exist. */
  const navigateGeneric = ({ route, params }: { route: string; params?: object }) => {
    try {
      open(...placeOf(route, params));
    } catch (problem) {
      const text = problem instanceof Error ? problem.message : String(problem);
      captureProblem(`[UseNavigator::Error::onNavigateGeneric]: ${text}`);
    }
  };

  /** To the home of the side that was used last. */
  const navigateHome = () => {
    const isInStore = cacheAccess.readQuery(SCREEN_OPEN)?.screenOpen === ScreenOpenTypes.InPlace;
    navigate('tab_menu', { screen: isInStore ? 'tab_club_home' : 'tab_home' });
  };

  return {
    navigate,
    push,
    replace,
    back: () => whileShown(() => navigation.goBack()),
    navigateGeneric,
    navigateHome,
    params: (route?.params ?? {}) as Partial<RouteParams[Own]>,
    routeName: route?.name,
  };
}
