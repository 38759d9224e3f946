/*
 * A tab navigator of its own on top of React Navigation's `TabRouter`. The router decides on the
 * state, with `drawerFirst` and a rule for Back put in front, and the view shows the current tab's
 * page above the `TabBar`, whose presses come back as navigation actions.
 */
import {
  CommonActions,
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  type Router,
} from '@react-navigation/native';
import { View } from 'react-native';
import { AboveTabsContext } from '@/components/SafeAreaView/useUncoveredInsets';
import { Page } from '@/components/Stack/Page';
import { drawerFirst } from '@/navigation/drawer/drawerFirst';
import { useConfig } from '@/navigation/router/RouterContext';
import { useLatest } from '@/utils/useLatest';
import { TabBar } from './TabBar';
import type { Tab } from './tabsOf';

/** Only renders the current tab, so each visit starts afresh. */
function TabsView({ tabs, ...props }: any) {
  const { redirectFrom } = useConfig();
  // The router can outlive the render in which it was made, so it reads the current function
  // through this instead of capturing an old one.
  const latestRedirectFrom = useLatest(redirectFrom);
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, {
    ...props,
    UNSTABLE_router: (router: Router<any, any>): Partial<Router<any, any>> => ({
      getStateForAction: (state, action, options) => {
        // This is null if the action isn't handled here, and is then passed on unchanged.
        const next = drawerFirst(router).getStateForAction!(state, action, options);
        // If Back would lead to a tab that only redirects again, it leaves the app.
        const wouldRedirect =
          action.type === 'GO_BACK' && next && latestRedirectFrom.current(next.routes[next.index!]!.name);
        // Null means that the tabs don't handle Back. Otherwise the shopper would land on the
        // first tab, be redirected and never get out.
        return wouldRedirect ? null : next;
      },
    }),
  });
  const current = state.routes[state.index]!;
  // The target makes sure that these tabs handle the action, and not another navigator.
  const select = ({ name }: Tab) => navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });

  // The page's key is that of the route, so a change of tab unmounts the old page along with its
  // state.
  return render(
    <View style={{ flex: 1 }}>
      <AboveTabsContext value>
        <Page key={current.key} descriptor={descriptors[current.key] as any} />
      </AboveTabsContext>
      <TabBar tabs={tabs} current={current.name} onSelect={select} />
    </View>,
  );
}

/**
 * Made once for the module, so that the navigator keeps its identity between renders.
 */
export const Tabs = createNavigatorFactory(TabsView)() as any;
