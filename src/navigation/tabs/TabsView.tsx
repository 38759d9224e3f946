import { CommonActions, createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { View } from 'react-native';
import { AboveTabsContext } from '@/components/SafeAreaView/useOpenEdges';
import { Page } from '@/components/Stack/Page';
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
  const select = ({ name }: Tab) => navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });

  return render(
    <View style={{ flex: 1 }}>
      <AboveTabsContext value>
        <Page key={current.key} descriptor={descriptors[current.key] as any} />
      </AboveTabsContext>
      <TabBar tabs={tabs} current={current.name} onSelect={select} />
    </View>,
  );
}

export const Tabs = createNavigatorFactory(TabsView)() as any;
