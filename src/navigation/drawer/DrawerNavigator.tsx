import { CommonActions, createNavigatorFactory, DrawerRouter, useNavigationBuilder } from '@react-navigation/native';
import { useState } from 'react';
import { navigationRef } from '@/navigation/navigationRef';
import { StackNavigator } from '@/navigation/stack/StackNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { CustomDrawer } from './CustomDrawer';
import type { Target } from './drawerEntries';
import { isDrawerOpen } from './drawerFirst';
import { LogoutBottomSheet } from './LogoutBottomSheet';
import { SidePanel } from './SidePanel';

/** An open drawer is an entry of the history, so that the way back closes it. */
function DrawerView(props: any) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(DrawerRouter, props);
  const { handleLogout } = useConsumer();
  const [isAsking, setIsAsking] = useState(false);
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  const close = () => navigation.dispatch({ type: 'CLOSE_DRAWER' });
  const open = ({ route, params = {} }: Target) => {
    close();
    // In the same tick the browser would take both for one step, and Back would leave the app.
    setTimeout(() => navigationRef.dispatch(CommonActions.navigate(route, params, { pop: true })));
  };
  const logout = async () => {
    setIsLoggingOut(true);
    try {
      await handleLogout();
    } catch (error) {
      console.error('Erro no logout', error);
    }
    setIsAsking(false);
    setIsLoggingOut(false);
  };

  return render(
    <>
      {descriptors[state.routes[0]!.key]!.render()}
      <SidePanel open={isDrawerOpen(state)} onClose={close} label={translate('component.menu.more')}>
        <CustomDrawer
          onOpen={open}
          onLogout={() => {
            close();
            setIsAsking(true);
          }}
        />
      </SidePanel>
      <LogoutBottomSheet
        open={isAsking}
        isLoading={isLoggingOut}
        onCancel={() => setIsAsking(false)}
        onConfirm={logout}
      />
    </>,
  );
}

const Drawer = createNavigatorFactory(DrawerView)() as any;

export const DrawerNavigator = () => (
  <Drawer.Navigator id="MainDrawer">
    <Drawer.Screen name="main_stack" component={StackNavigator} />
  </Drawer.Navigator>
);
