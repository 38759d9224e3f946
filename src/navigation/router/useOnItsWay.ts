import { useReactiveVar } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ErrorLike } from '@apollo/client';
import { GET_ALL_STORES_QUERY, useGetAllStoresLazyQuery, useGetUnitsLazyQuery } from '@/api';
import { cacheAccess } from '@/client/cache';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '@/client/local/persistedVariables';
import { useOnEvent } from '@/hooks/useOnEvent';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import { AppEvents } from '@/utils/emitter';

type Ask = () => Promise<{ error?: ErrorLike }>;

/**
 * A store or unit is kept by its id and read from the list of all. Where that list is gone or lacks it, this asks for
 * the list, once more after a failure, and says that the record may still come.
 */
function useOnItsWay(id: string | null, isRead: boolean, ask: Ask, onFailure?: (error: ErrorLike) => void) {
  const isRetailerKnown = Boolean(useApp().configuration);
  const [asked, setAsked] = useState({ id, times: 0 });
  const times = asked.id === id ? asked.times : 0;
  const isOnItsWay = Boolean(id) && !isRead && times < 2;
  // Where the whole start has failed, the second try waits until the shopper asks for another.
  const isDue = isOnItsWay && (times === 0 || isRetailerKnown);

  const fail = useEffectEvent((error: ErrorLike) => onFailure?.(error));
  useEffect(() => {
    if (!isDue) return;
    void ask().then(({ error }) => {
      if (error && times === 1) fail(error);
      setAsked({ id, times: error ? times + 1 : 2 });
    });
  }, [isDue, id, times, ask]);

  return [isOnItsWay, () => setAsked({ id, times: 0 })] as const;
}

// Each start renews both lists. What the saved one lacks may be back in the new one, so a start waits for it if its first
// screen needs the choice. No other start does.

export function useStoreOnItsWay(isRead: boolean, isNeededFirst: boolean) {
  const id = useReactiveVar(selectedStoreIdReactiveVar);
  const [ask] = useGetAllStoresLazyQuery();
  const { tellFailure } = useSnackBar();
  // Only a shopper who has just chosen a store is told of a failure. At the start nobody has asked for anything.
  const [hasChosen, setHasChosen] = useState(false);
  const [wasGone] = useState(
    () => !isNeededFirst && !isRead && Boolean(id) && cacheAccess.readQuery(GET_ALL_STORES_QUERY) !== null,
  );
  const isKnown = isRead || (wasGone && !hasChosen);
  const [isOnItsWay, askAgain] = useOnItsWay(id, isKnown, ask, (error) => hasChosen && tellFailure(error));
  useOnEvent(AppEvents.onChooseStore, () => {
    setHasChosen(true);
    askAgain();
  });
  return isOnItsWay;
}

export function useUnitOnItsWay(isRead: boolean, isNeededFirst: boolean) {
  const id = useReactiveVar(selectedUnitIdReactiveVar);
  const [ask] = useGetUnitsLazyQuery({ fetchPolicy: isNeededFirst ? 'network-only' : 'cache-first' });
  return useOnItsWay(id, isRead, ask)[0];
}
