import { useState } from 'react';
import { useAppMenuButtonsQuery } from '@/api';
import { useApp } from '@/state/app/AppContext';
import { IAppType } from '@/state/app/appType';
import { useRetryOnReturn } from '@/hooks/useRetryOnReturn';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useConnection } from '@/state/connection/ConnectionContext';
import { splitMenu, type MenuButton } from './menu';
import { useHasLasted } from './useHasLasted';

/** Returns the last value while the new one is undefined. */
function useLastDefined<Value>(value: Value | undefined): Value | undefined {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(() => value);
  return value ?? last;
}

const noButtons: MenuButton[] = [];

/** Returns the buttons of the tab bar and the drawer: the app's own and, if they can be fetched, the back end's. */
export function useMenu() {
  const { appType } = useApp();
  const [store] = useSelectedStore();
  const [unit] = useSelectedUnit();
  const { isOnline } = useConnection();

  const { data, error, loading, refetch } = useAppMenuButtonsQuery({
    skip: appType === IAppType.Loading,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    variables: {
      storeId: store?.id,
      ecommerce: Boolean(store) && appType !== IAppType.ClubOnly,
      unitId: unit?._id,
      club: Boolean(unit) && appType !== IAppType.EcommerceOnly,
    },
  });

  useRetryOnReturn(Boolean(error), () => void refetch());
  const isSlow = useHasLasted(loading);

  const lastAppType = useLastDefined(appType === IAppType.Loading ? undefined : appType);
  const configured = useLastDefined(data?.appMenuButtons ?? undefined);
  const fallback = useLastDefined(error && noButtons);
  const buttons = configured ?? fallback;
  const menu = buttons && lastAppType && splitMenu(buttons, lastAppType);

  return {
    listBottom: menu?.listBottom ?? [],
    listDrawer: menu?.listDrawer ?? [],
    // Offline the request only waits, and the saved menu has to do meanwhile. With weak reception it's used after two
    // seconds, if there's one for this store and unit: the loyalty card is needed at tills.
    menuLoading: loading && isOnline && !(isSlow && data),
    isUnavailable: lastAppType === IAppType.Unavailable,
  };
}
