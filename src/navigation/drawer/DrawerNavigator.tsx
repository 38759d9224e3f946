import { CommonActions, createNavigatorFactory, DrawerRouter, useNavigationBuilder } from '@react-navigation/native';
import { useState } from 'react';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { usePreload } from '@/components/Deferred/usePreload';
import { navigateArgs } from '@/hooks/useNavigator';
import { navigationRef } from '@/navigation/navigationRef';
import { StackNavigator } from '@/navigation/stack/StackNavigator';
import type { Target } from './drawerEntries';
import { isDrawerOpen } from './drawerFirst';

const Menu = lazyComponent(() => import('./Menu').then(({ Menu }) => Menu));

/** An open drawer is an entry in the navigation history, so that Back closes it. */
function DrawerView(props: any) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(DrawerRouter, props);
  const isOpen = isDrawerOpen(state);
  const [wasOpened, setWasOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setWasOpened(true);

  usePreload([Menu]);

  const close = () => navigation.dispatch({ type: 'CLOSE_DRAWER' });
  const open = ({ route, params }: Target) => {
    close();
    // In the same tick, closing and navigating would become one step of the browser's history, and Back would leave the
    // app.
    setTimeout(() => navigationRef.dispatch(CommonActions.navigate(...navigateArgs(route, params), { pop: true })));
  };

  return render(
    <>
      {descriptors[state.routes[0]!.key]!.render()}
      {wasOpened && <Menu isOpen={isOpen} onClose={close} onOpen={open} />}
    </>,
  );
}

const Drawer = createNavigatorFactory(DrawerView)() as any;

export const DrawerNavigator = () => (
  <Drawer.Navigator id="MainDrawer">
    <Drawer.Screen name="main_stack" component={StackNavigator} />
  </Drawer.Navigator>
);
