import { useReactiveVar } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useGetAllStoresLazyQuery } from '@/api';
import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { useOnEvent } from '@/hooks/useOnEvent';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import { AppEvents } from '@/utils/emitter';

/**
 * A store is kept by its id and read from the list of all stores. Where that list is gone or lacks the store, this asks
 * for it, once for each choice, and says that the store may still come. What failed with the whole start is asked for
 * again with it.
 */
export function useStoreOnItsWay(isRead: boolean) {
  const storeId = useReactiveVar(selectedStoreIdReactiveVar);
  const [askStores] = useGetAllStoresLazyQuery();
  const { tellFailure } = useSnackBar();
  const isRetailerKnown = Boolean(useApp().configuration);
  const [asked, setAsked] = useState<{ id: string; failedAtStart: boolean }>();
  const isAsked = asked?.id === storeId && !(asked?.failedAtStart && isRetailerKnown);
  const missingId = storeId && !isRead && !isAsked ? storeId : undefined;

  // Only a shopper who has just chosen a store is told of a failure. At the start nobody has asked for anything.
  const hasChosen = useRef(false);
  useOnEvent(AppEvents.onChooseStore, () => {
    hasChosen.current = true;
    setAsked(undefined);
  });

  const note = useEffectEvent((id: string, error: unknown) => {
    if (error && hasChosen.current) tellFailure(error);
    setAsked({ id, failedAtStart: Boolean(error) && !isRetailerKnown });
  });
  useEffect(() => {
    if (!missingId) return;
    void askStores().then(({ error }) => note(missingId, error));
  }, [missingId, askStores]);

  return missingId !== undefined;
}
