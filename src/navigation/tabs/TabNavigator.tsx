import { useLayoutEffect } from 'react';
import { usePreload } from '@/components/Deferred/usePreload';
import { useConfig } from '@/navigation/router/RouterContext';
import { routerMap } from '@/navigation/routerMap';
import { useHeaderOptions } from '@/navigation/page/headerOptions';
import { screenLayout } from '@/navigation/page/screenLayout';
import { useApp } from '@/state/app/AppContext';
import { Tabs } from './TabsView';
import { tabsOf } from './tabsOf';

/** The tabs: the home of each side and, if there's only one, some of the back end's buttons. */
export function TabNavigator() {
  const { listBottom, initialRoute } = useConfig();
  const { hideFakeSplash } = useApp();
  const headerOptions = useHeaderOptions();
  const tabs = tabsOf(listBottom);
  const first = tabs.find(({ name }) => name === `tab_${initialRoute}`) ?? tabs[0];
  const hasTabs = first !== undefined;
  // One of the back end's buttons may have this route.
  const hasMore = tabs.some(({ name }) => name === 'tab_more');

  // In a layout effect, so that the first frame already shows the tabs. Offline too: the loyalty card is needed at tills
  // without reception.
  useLayoutEffect(() => {
    if (hasTabs) hideFakeSplash();
  }, [hasTabs, hideFakeSplash]);

  usePreload(
    tabs.map(({ route }) => route.screen),
    hasTabs,
  );

  if (!first) return null;
  return (
    <Tabs.Navigator
      id="MainBottom"
      initialRouteName={first.name}
      backBehavior="initialRoute"
      tabs={tabs}
      screenLayout={screenLayout}
    >
      {tabs.map(({ name, title, route }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={route.screen ?? routerMap.external_site.screen}
          options={{ ...headerOptions(route), title, headerLeft: undefined }}
        />
      ))}
      {/* "Mais" only opens the drawer. This tab is beneath a redirect if the homes would redirect, too (redirect.ts). */}
      {!hasMore && (
        <Tabs.Screen name="tab_more" component={routerMap.more.screen} options={headerOptions(routerMap.more)} />
      )}
    </Tabs.Navigator>
  );
}
