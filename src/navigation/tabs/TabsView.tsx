import { Header, Screen } from '@react-navigation/elements';
import { CommonActions, createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { View } from 'react-native';
import { drawerFirst } from '@/navigation/drawer/drawerFirst';
import { TabBar } from './TabBar';
import type { Tab } from './tabsOf';

/** Draws the current tab only: each visit starts afresh. */
function TabsView({ tabs, ...props }: any) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, {
    ...props,
    UNSTABLE_router: drawerFirst,
  });
  const current = state.routes[state.index]!;
  const { options, render: renderScreen, navigation: own, route } = descriptors[current.key]! as any;

  const select = (tab: Tab) => navigation.dispatch({ ...CommonActions.navigate(tab.name), target: state.key });

  return render(
    <View style={{ flex: 1 }}>
      <Screen
        key={current.key}
        focused
        route={route}
        navigation={own}
        headerShown={options.headerShown}
        header={<Header {...options} />}
        style={{ flex: 1 }}
      >
        {renderScreen()}
      </Screen>
      <TabBar tabs={tabs} current={current.name} onSelect={select} />
    </View>,
  );
}

export const Tabs = createNavigatorFactory(TabsView)() as any;
