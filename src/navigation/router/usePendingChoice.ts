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

type FetchList = () => Promise<{ error?: ErrorLike }>;

/**
 * Only the id of the chosen store or unit is kept; the record is read from the list of all. If that list is missing or
 * lacks it, this fetches the list, with one retry. Returns whether the record may still arrive, and a function that
 * starts over.
 */
function usePendingChoice(
  id: string | null,
  isSettled: boolean,
  fetchList: FetchList,
  onFailure?: (error: ErrorLike) => void,
) {
  const hasConfiguration = Boolean(useApp().configuration);
  const [attempts, setAttempts] = useState({ id, times: 0 });
  const times = attempts.id === id ? attempts.times : 0;
  const isPending = Boolean(id) && !isSettled && times < 2;
  // The retry waits for the retailer's configuration: if that has failed too, the shopper has to retry it first.
  const isDue = isPending && (times === 0 || hasConfiguration);

  const fail = useEffectEvent((error: ErrorLike) => onFailure?.(error));
  useEffect(() => {
    if (!isDue) return;
    void fetchList().then(({ error }) => {
      if (error && times === 1) fail(error);
      setAttempts({ id, times: error ? times + 1 : 2 });
    });
  }, [isDue, id, times, fetchList]);

  return [isPending, () => setAttempts({ id, times: 0 })] as const;
}

// Each start refreshes both lists, and a new list may have a record that the saved one lacks. So start-up waits for the
// new list, but only if the first screen needs the choice.

export function usePendingStore(hasRecord: boolean, isNeededFirst: boolean) {
  const id = useReactiveVar(selectedStoreIdReactiveVar);
  const [fetchList] = useGetAllStoresLazyQuery();
  const { showFailure } = useSnackBar();
  // Failures are only shown to a shopper who has just chosen a store. At start-up, nobody has asked for anything.
  const [hasChosen, setHasChosen] = useState(false);
  const [wasMissing] = useState(
    () => !isNeededFirst && !hasRecord && Boolean(id) && cacheAccess.readQuery(GET_ALL_STORES_QUERY) !== null,
  );
  const isSettled = hasRecord || (wasMissing && !hasChosen);
  const [isPending, fetchAgain] = usePendingChoice(
    id,
    isSettled,
    fetchList,
    (error) => hasChosen && showFailure(error),
  );
  useOnEvent(AppEvents.onChooseStore, () => {
    setHasChosen(true);
    fetchAgain();
  });
  return isPending;
}

export function usePendingUnit(hasRecord: boolean, isNeededFirst: boolean) {
  const id = useReactiveVar(selectedUnitIdReactiveVar);
  const [fetchList] = useGetUnitsLazyQuery({ fetchPolicy: isNeededFirst ? 'network-only' : 'cache-first' });
  return usePendingChoice(id, hasRecord, fetchList)[0];
}
