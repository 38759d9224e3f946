import { useRef, useState } from 'react';
import { useClubShoppingListsQuery, useShoppingListsQuery } from '@/api';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';

const asking = {
  fetchPolicy: 'cache-and-network',
  nextFetchPolicy: 'cache-first',
  notifyOnNetworkStatusChange: true,
} as const;

/** The online shop's lists, or the club's where there is no shop. Absent until some have been loaded. */
export function useShoppingLists() {
  const isClub = !isShopActive(useApp().configuration);
  const online = useShoppingListsQuery({ ...asking, skip: isClub });
  const club = useClubShoppingListsQuery({ ...asking, skip: !isClub });
  const { loading, refetch } = isClub ? club : online;
  const askAgain = () => refetch().catch(() => {});

  // At the first focus the query is on its way by itself.
  const wasShown = useRef(false);
  useOnFocus(() => {
    if (wasShown.current) void askAgain();
    wasShown.current = true;
  }, [refetch]);

  const [isRefreshing, setIsRefreshing] = useState(false);
  const onRefresh = async () => {
    setIsRefreshing(true);
    await askAgain();
    setIsRefreshing(false);
  };

  const shoppingLists = isClub ? club.data?.clubShoppingLists : online.data?.shoppingLists;
  return { shoppingLists, shoppingListsIsLoading: loading, isRefreshing, onRefresh, isClub };
}
