import { useReactiveVar } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useGetAllStoresLazyQuery } from '@/api';
import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { useOnEvent } from '@/hooks/useOnEvent';
import { useSnackBar } from '@/hooks/useSnackBar';
import { AppEvents } from '@/utils/emitter';

/**
 * A store is kept by its id and read from the list of all stores. Where that list is gone or lacks the store, this asks
 * for it, once for each choice, and says that the store may still come.
 */
export function useStoreOnItsWay(isRead: boolean) {
  const storeId = useReactiveVar(selectedStoreIdReactiveVar);
  const [askStores] = useGetAllStoresLazyQuery();
  const { tellFailure } = useSnackBar();
  const [askedFor, setAskedFor] = useState<string>();
  const missingId = storeId && !isRead && storeId !== askedFor ? storeId : undefined;

  // Only a shopper who has just chosen a store is told of a failure. At the start nobody has asked for anything.
  const hasChosen = useRef(false);
  useOnEvent(AppEvents.onChooseStore, () => {
    hasChosen.current = true;
    setAskedFor(undefined);
  });

  const tell = useEffectEvent((error: unknown) => hasChosen.current && tellFailure(error));
  useEffect(() => {
    if (!missingId) return;
    void askStores().then(({ error }) => {
      if (error) tell(error);
      setAskedFor(missingId);
    });
  }, [missingId, askStores]);

  return missingId !== undefined;
}
