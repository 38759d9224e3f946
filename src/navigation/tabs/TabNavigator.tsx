import { useEffect, useEffectEvent } from 'react';
import { useConfig } from '@/navigation/router/RouterContext';
import { routerMap } from '@/navigation/routerMap';
import { useHeaderOptions } from '@/navigation/page/headerOptions';
import { screenLayout } from '@/navigation/page/screenLayout';
import { useApp } from '@/state/app/AppContext';
import { useConnection } from '@/state/connection/ConnectionContext';
import { Tabs } from './TabsView';
import { tabsOf } from './tabsOf';

/** The homes of the app's sides, and what else stands below them. */
export function TabNavigator() {
  const { listBottom, initialRoute } = useConfig();
  const { hideFakeSplash } = useApp();
  const { isOnline } = useConnection();
  const headerOptions = useHeaderOptions();
  const tabs = tabsOf(listBottom);
  const first = tabs.find(({ name }) => name === `tab_${initialRoute}`) ?? tabs[0];
  const isThere = first !== undefined;

  useEffect(() => {
    if (isThere && isOnline) hideFakeSplash();
  }, [isThere, isOnline, hideFakeSplash]);

  const preload = useEffectEvent(() => tabs.forEach(({ route }) => void route.screen?.preload().catch(() => {})));
  useEffect(() => {
    if (!isThere) return;
    // The other tabs are what's most likely opened next; the first one comes first.
    const timer = setTimeout(preload, 2000);
    return () => clearTimeout(timer);
  }, [isThere]);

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
    </Tabs.Navigator>
  );
}
