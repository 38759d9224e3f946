/*
 * Follows the screen on top and decides what it leads to. The navigator's events put the screen's
 * name into state; each render works out from it whether the shopper must be redirected, and an
 * effect then either resets the stack or reports the screen and stores its side. The same redirect
 * rule goes out through the context, so that the screens' layout can hold back a screen before the
 * effect has run. The first route is worked out here too, and withheld while a chosen store or
 * unit is pending.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useScreenReports } from '@/analytics/useScreenReports';
import { cacheAccess } from '@/client/cache';
import { DELIVERY_TYPE_QUERY, SCREEN_OPEN, TOKEN_QUERY } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { navigationRef, resetStack } from '@/navigation/navigationRef';
import { routeNamed } from '@/navigation/routerMap';
import { useApp } from '@/state/app/AppContext';
import { useConnection } from '@/state/connection/ConnectionContext';
import { firstRoute, defaultFirstRoute } from './firstRoute';
import { isShopRoute, isStoreMissing, redirectFor, type Redirect } from './redirect';
import { RouterContext } from './RouterContext';
import { currentScreen } from './currentScreen';
import { useHasLasted } from './useHasLasted';
import { useMenu } from './useMenu';
import { usePendingStore, usePendingUnit } from './usePendingChoice';

/**
 * Only these two tabs change the stored side. Any other screen leaves it as it was.
 */
const sides = new Map<string, ScreenOpenTypes>([
  ['tab_home', ScreenOpenTypes.Ecommerce],
  ['tab_club_home', ScreenOpenTypes.InPlace],
]);

/**
 * Provides the menus and the first route, reports each screen that shows, and redirects shoppers who lack a store or
 * unit.
 */
export function RouterProvider({ children }: { children: ReactNode }) {
  const { appType, configuration, company } = useApp();
  const [store] = useSelectedStore();
  const [unit] = useSelectedUnit();
  const isLoggedIn = Boolean(useCachedQuery(TOKEN_QUERY)?.token);
  const screenOpen = useCachedQuery(SCREEN_OPEN)?.screenOpen;
  const { reportStart, reportNavigation } = useScreenReports();
  const isOffline = useHasLasted(!useConnection().isOnline);
  const menu = useMenu();
  const [screen, setScreen] = useState<string>();

  const start = { configuration, appType, screenOpen, isOffline };
  // Fixed at the first render, with a default if no route can be decided yet. It serves the
  // preload and the pending checks, while `initialRoute` below is worked out anew at each render.
  const [first] = useState(() => firstRoute(start) ?? defaultFirstRoute(screenOpen));
  // Not in an effect, so that the first screen's code loads while the rest of the app renders.
  useState(() =>
    routeNamed(first)
      ?.screen?.preload()
      .catch(() => {}),
  );

  const isStorePending = usePendingStore(Boolean(store), first === 'home');
  const isUnitPending = usePendingUnit(Boolean(unit), first === 'club_home');
  // A store or unit that is still pending counts as chosen, or the shopper would be sent away
  // while its record loads. The tabs are route names: the link `home` becomes `tab_home`.
  const choices = {
    hasStore: Boolean(store) || isStorePending,
    hasUnit: Boolean(unit) || isUnitPending,
    isLoggedIn,
    company,
    tabs: menu.listBottom.map(({ link }) => `tab_${link}`),
  };
  const redirectFrom = (name: string) => redirectFor(name, choices);

  const followRedirect = ({ to, params, over, deliveryType }: Redirect) => {
    // Written before the stack is reset, so that the screen that opens can already read it.
    if (deliveryType) cacheAccess.writeQuery(DELIVERY_TYPE_QUERY, { deliveryType });
    // The tab lies beneath the target, so Back from there leads to `over` and not to the screen
    // that was refused.
    resetStack([
      { name: 'tab_menu', state: { routes: [{ name: over }] } },
      { name: to, params: params ?? {} },
    ]);
  };

  const redirect = screen ? redirectFrom(screen) : null;
  const lacksStore = screen !== undefined && isStoreMissing(screen, choices);

  // The order matters: a screen that is being left, or that still lacks its store, is neither
  // reported nor allowed to change the side.
  const onScreenChange = useEffectEvent(() => {
    if (!screen) return;
    if (redirect) return followRedirect(redirect);
    if (lacksStore) return;
    reportNavigation({ screen, path: navigationRef.getCurrentRoute()?.path });
    const side = sides.get(screen);
    if (side && side !== screenOpen) cacheAccess.writeQuery(SCREEN_OPEN, { screenOpen: side });
  });
  // Compares the redirect's destination, as an object created anew would run the effect again.
  // `lacksStore` is listed so that a screen held back for want of a store is reported once there
  // is one.
  useEffect(() => onScreenChange(), [screen, redirect?.to, lacksStore]);

  const reportFirstScreen = useEffectEvent(() => {
    const route = navigationRef.getCurrentRoute();
    reportStart({ screen: route?.name ?? '', path: route?.path });
  });
  useEffect(() => {
    const updateScreen = () => setScreen(currentScreen());
    const onReady = () => {
      reportFirstScreen();
      // With everything in the cache, the navigator may report no further change of its state.
      updateScreen();
    };
    // At a warm start the navigator is ready before this effect runs.
    if (navigationRef.isReady()) onReady();
    // At a cold start the `ready` event does the first report, and later changes arrive as `state`
    // events.
    const cleanups = [navigationRef.addListener('state', updateScreen), navigationRef.addListener('ready', onReady)];
    return () => cleanups.forEach((stop) => stop());
  }, []);

  const isWaiting = isStorePending || isUnitPending;
  // Follows the configuration and the connection as they change, unlike `first`.
  const initialRoute = isWaiting ? undefined : firstRoute(start);

  const isShopping = isShopRoute(screen ?? '');

  return <RouterContext value={{ ...menu, initialRoute, isShopping, redirectFrom }}>{children}</RouterContext>;
}
