import { useReactiveVar } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { useGetAllStoresLazyQuery } from '@/api';
import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';

/**
 * A store is kept by its id and read from the list of all stores. Where that list is gone or lacks the store, this asks
 * for it, once for each choice, and says that the store may still come.
 */
export function useStoreOnItsWay(isRead: boolean) {
  const storeId = useReactiveVar(selectedStoreIdReactiveVar);
  const [askStores] = useGetAllStoresLazyQuery();
  const [askedFor, setAskedFor] = useState<string>();
  const missingId = storeId && !isRead && storeId !== askedFor ? storeId : undefined;

  useEffect(() => {
    if (missingId) void askStores().then(() => setAskedFor(missingId));
  }, [missingId, askStores]);

  return missingId !== undefined;
}
