import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { createStack } from '@/components/Stack/createStack';
import { plainHeader } from '@/components/Stack/plainHeader';
import { drawerFirst } from '@/navigation/drawer/drawerFirst';
import { useHeaderOptions } from '@/navigation/page/headerOptions';
import { screenLayout } from '@/navigation/page/screenLayout';
import { useConfig } from '@/navigation/router/RouterContext';
import { routerMap, type RouteEntry } from '@/navigation/routerMap';
import { TabNavigator } from '@/navigation/tabs/TabNavigator';
import { useApp } from '@/state/app/AppContext';
import { useConnection } from '@/state/connection/ConnectionContext';

const Stack = createStack();

const { update, unavaliable, ...others } = routerMap;
const screens = Object.values(others).filter(({ screen }) => screen);

const options: NativeStackNavigationOptions = { ...plainHeader, gestureEnabled: false };

/** Every screen that fills the window. */
export function StackNavigator() {
  const { isUnavailable } = useConfig();
  const { updateCheck } = useApp();
  // These two stand alone. When one goes, the stack begins again, wherever the app would begin now.
  const standstill = updateCheck?.status === 'forced' ? update : isUnavailable ? unavaliable : undefined;
  return <Screens key={standstill?.name} standstill={standstill} />;
}

function Screens({ standstill }: { standstill?: RouteEntry }) {
  const { initialRoute } = useConfig();
  const { hideFakeSplash } = useApp();
  const { isOnline } = useConnection();
  const headerOptions = useHeaderOptions();
  // The first value counts: later it changes with the side that was opened last.
  const [first] = useState(initialRoute);
  const isHome = first === 'home' || first === 'club_home';

  useEffect(() => {
    // With a home as the first screen, `TabNavigator` does this.
    if (isOnline && (!isHome || standstill)) hideFakeSplash();
  }, [isOnline, isHome, standstill, hideFakeSplash]);

  return (
    <Stack.Navigator
      id={'MainStack' as never}
      initialRouteName={standstill ? undefined : screens.find(({ name }) => !isHome && name === first)?.name}
      screenOptions={options}
      screenLayout={screenLayout}
      UNSTABLE_router={drawerFirst as never}
    >
      {standstill ? (
        <Stack.Screen
          name={standstill.name}
          component={standstill.screen!}
          options={{ ...headerOptions(standstill) }}
        />
      ) : (
        <>
          <Stack.Screen name="tab_menu" component={TabNavigator} options={{ headerShown: false }} />
          {screens.map((route) => (
            <Stack.Screen
              key={route.name}
              name={route.name}
              component={route.screen!}
              options={() => headerOptions(route)}
            />
          ))}
        </>
      )}
    </Stack.Navigator>
  );
}
