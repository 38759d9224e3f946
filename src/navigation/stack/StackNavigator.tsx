/*
 * Builds the main stack, in which the tabs are one screen and the routes of `routerMap` are the
 * others. `StackNavigator` decides whether a single blocking screen has to replace all of that,
 * and `Screens` registers one or the other, picks the first route and hides the splash when the
 * tabs won't.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { createStack } from '@/components/Stack/createStack';
import { sharedHeaderOptions } from '@/components/Stack/sharedHeaderOptions';
import { drawerFirst } from '@/navigation/drawer/drawerFirst';
import { useHeaderOptions } from '@/navigation/page/headerOptions';
import { screenLayout } from '@/navigation/page/screenLayout';
import { useConfig } from '@/navigation/router/RouterContext';
import { routerMap, type RouteEntry } from '@/navigation/routerMap';
import { TabNavigator } from '@/navigation/tabs/TabNavigator';
import { useApp } from '@/state/app/AppContext';
import { useConnection } from '@/state/connection/ConnectionContext';

/**
 * Created once, outside the components: a new navigator in each render would remount all screens.
 */
const Stack = createStack();

/**
 * These two are left out of the usual screens, so they can only appear as the blocking route.
 */
const { update, unavaliable, ...others } = routerMap;
/**
 * Drops `tab_menu` and `main_stack`, which have no screen. `tab_menu` is registered separately
 * below, with `TabNavigator`.
 */
const screens = Object.values(others).filter(({ screen }) => screen);

const options: NativeStackNavigationOptions = { ...sharedHeaderOptions, gestureEnabled: false };

/** The stack with all screens that fill the window. */
export function StackNavigator() {
  const { isUnavailable } = useConfig();
  const { updateCheck } = useApp();
  // Replaces all other screens. Once it's no longer needed, the new `key` remounts the stack with the current first
  // route.
  const blockingRoute = updateCheck?.status === 'forced' ? update : isUnavailable ? unavaliable : undefined;
  // The key is "update", "unavaliable" or undefined, so each change between these remounts
  // `Screens` and its state. A forced update wins if both apply.
  return <Screens key={blockingRoute?.name} blockingRoute={blockingRoute} />;
}

function Screens({ blockingRoute }: { blockingRoute?: RouteEntry }) {
  const { initialRoute } = useConfig();
  const { hideFakeSplash } = useApp();
  const { isOnline } = useConnection();
  const headerOptions = useHeaderOptions();
  // Only the first value counts: later it changes with the side that was opened last.
  const [first] = useState(initialRoute);
  // Both homes are tabs, so the stack then starts with `tab_menu`, its first screen, as no initial
  // name is passed. With "cart" as the first route, it starts with that screen instead.
  const isHome = first === 'home' || first === 'club_home';

  // Offline, the splash stays over a first screen other than a home until there's a connection.
  useEffect(() => {
    // With a home as the first screen, `TabNavigator` does this.
    if (isOnline && (!isHome || blockingRoute)) hideFakeSplash();
  }, [isOnline, isHome, blockingRoute, hideFakeSplash]);

  return (
    <Stack.Navigator
      id={'MainStack' as never}
      initialRouteName={blockingRoute ? undefined : screens.find(({ name }) => !isHome && name === first)?.name}
      screenOptions={options}
      screenLayout={screenLayout}
      UNSTABLE_router={drawerFirst as never}
    >
      {blockingRoute ? (
        <Stack.Screen
          name={blockingRoute.name}
          component={blockingRoute.screen!}
          options={{ ...headerOptions(blockingRoute) }}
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
