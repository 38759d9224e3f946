/*
 * Loads the lists from one of two queries and keeps them fresh. Both hooks are called on every
 * render, as React requires, but the one that doesn't fit the configuration is skipped. Returning
 * to the screen refetches unseen, whereas `onRefresh` also sets `isRefreshing` until it's done.
 */
import { useRef, useState } from 'react';
import { useClubShoppingListsQuery, useShoppingListsQuery } from '@/api';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';

/**
 * Cached lists show at once while the network is asked too. After that `cache-first` applies, so
 * that an edit of the cache doesn't start another request.
 */
const queryOptions = {
  fetchPolicy: 'cache-and-network',
  nextFetchPolicy: 'cache-first',
  notifyOnNetworkStatusChange: true,
} as const;

/** The online shop's lists, or the club's if there's no shop. Undefined until they have loaded. */
export function useShoppingLists() {
  const isClub = !isShopActive(useApp().configuration);
  const online = useShoppingListsQuery({ ...queryOptions, skip: isClub });
  const club = useClubShoppingListsQuery({ ...queryOptions, skip: !isClub });
  const { loading, refetch } = isClub ? club : online;
  // Never rejects, so `onRefresh` gets to reset its flag even after a failure.
  const refetchQuietly = () => refetch().catch(() => {});

  // On first focus, the query is loading anyway.
  const hasBeenFocused = useRef(false);
  useOnFocus(() => {
    if (hasBeenFocused.current) void refetchQuietly();
    hasBeenFocused.current = true;
  }, [refetch]);

  const [isRefreshing, setIsRefreshing] = useState(false);
  const onRefresh = async () => {
    setIsRefreshing(true);
    await refetchQuietly();
    setIsRefreshing(false);
  };

  const shoppingLists = isClub ? club.data?.clubShoppingLists : online.data?.shoppingLists;
  return { shoppingLists, shoppingListsIsLoading: loading, isRefreshing, onRefresh, isClub };
}
