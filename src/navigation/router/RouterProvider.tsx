import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useScreenReports } from '@/analytics/useScreenReports';
import { cacheAccess } from '@/client/cache';
import { DELIVERY_TYPE_QUERY, SCREEN_OPEN, TOKEN_QUERY } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
import { useLocal } from '@/client/local/useLocal';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { navigationRef, resetStack } from '@/navigation/navigationRef';
import { routeNamed } from '@/navigation/routerMap';
import { useApp } from '@/state/app/AppContext';
import { detourFor, isStoreMissing, type Detour } from './detour';
import { firstRoute, usualFirstRoute } from './firstRoute';
import { RouterContext } from './RouterContext';
import { shownScreen } from './shownScreen';
import { useMenu } from './useMenu';
import { useStoreOnItsWay, useUnitOnItsWay } from './useOnItsWay';

const sides = new Map<string, ScreenOpenTypes>([
  ['tab_home', ScreenOpenTypes.Ecommerce],
  ['tab_club_home', ScreenOpenTypes.InPlace],
]);

/** Knows the menus and where the app begins, and watches over what is being shown. */
export function RouterProvider({ children }: { children: ReactNode }) {
  const { appType, configuration, company } = useApp();
  const [store] = useSelectedStore();
  const [unit] = useSelectedUnit();
  const isLoggedIn = Boolean(useLocal(TOKEN_QUERY)?.token);
  const screenOpen = useLocal(SCREEN_OPEN)?.screenOpen;
  const { reportStart, reportShown } = useScreenReports();
  const menu = useMenu();
  const [screen, setScreen] = useState<string>();

  const [first] = useState(() => firstRoute({ configuration, appType, screenOpen }) ?? usualFirstRoute(screenOpen));
  // Not in an effect, so that the first screen's code is on its way while the rest of the app is drawn.
  useState(() =>
    routeNamed(first)
      ?.screen?.preload()
      .catch(() => {}),
  );

  const isStoreOnItsWay = useStoreOnItsWay(Boolean(store), first === 'home');
  const isUnitOnItsWay = useUnitOnItsWay(Boolean(unit), first === 'club_home');
  const choices = {
    hasStore: Boolean(store) || isStoreOnItsWay,
    hasUnit: Boolean(unit) || isUnitOnItsWay,
    isLoggedIn,
    company,
    tabs: menu.listBottom.map(({ link }) => `tab_${link}`),
  };
  const detourFrom = (name: string) => detourFor(name, choices);

  const takeDetour = ({ to, params, over, deliveryType }: Detour) => {
    if (deliveryType) cacheAccess.writeQuery(DELIVERY_TYPE_QUERY, { deliveryType });
    resetStack([
      { name: 'tab_menu', state: { routes: [{ name: over }] } },
      { name: to, params: params ?? {} },
    ]);
  };

  const detour = screen ? detourFrom(screen) : null;
  const lacksStore = screen !== undefined && isStoreMissing(screen, choices);

  const enter = useEffectEvent(() => {
    if (!screen) return;
    if (detour) return takeDetour(detour);
    if (lacksStore) return;
    reportShown({ screen, path: navigationRef.getCurrentRoute()?.path });
    const side = sides.get(screen);
    if (side && side !== screenOpen) cacheAccess.writeQuery(SCREEN_OPEN, { screenOpen: side });
  });
  useEffect(() => enter(), [screen, detour?.to, lacksStore]);

  const start = useEffectEvent(() => {
    const route = navigationRef.getCurrentRoute();
    reportStart({ screen: route?.name ?? '', path: route?.path });
  });
  useEffect(() => {
    const look = () => setScreen(shownScreen());
    const begin = () => {
      start();
      // With everything in the cache, the navigator may report no change after this.
      look();
    };
    // At a warm start the navigator is ready before this effect runs.
    if (navigationRef.isReady()) begin();
    const stops = [navigationRef.addListener('state', look), navigationRef.addListener('ready', begin)];
    return () => stops.forEach((stop) => stop());
  }, []);

  const isWaiting = isStoreOnItsWay || isUnitOnItsWay;
  const initialRoute = isWaiting ? undefined : firstRoute({ configuration, appType, screenOpen });

  return <RouterContext value={{ ...menu, initialRoute, detourFrom }}>{children}</RouterContext>;
}
