/*
 * Keeps the chosen store as an id in a reactive variable and looks the store itself up in the
 * cache. An id found in the saved STORE_QUERY fills the variable while that is empty.
 */
import { useEffect } from 'react';
import { STORE_FRAGMENT } from '@/api';
import type { StoreFragment } from '@/api/types.generated';
import { gql } from '@/client/gql';
import { STORE_QUERY } from '@/client/local/documents';
import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import type { Operation } from '@/client/operations';
import { AppEvents, Emitter } from '@/utils/emitter';
import { useReactiveState } from './useReactiveState';

const READ_STORE: Operation<{ readEcommerceStoreById: StoreFragment | null }, { storeId: string }> = gql`
  query ReadEcommerceStoreById($storeId: String!) {
    readEcommerceStoreById(storeId: $storeId) @client {
      ...StoreFragment
    }
  }
  ${STORE_FRAGMENT}
`;

function chooseStore(id: string | null) {
  selectedStoreIdReactiveVar(id);
  // The variable doesn't notify anyone if the same store is chosen again.
  Emitter.emit(AppEvents.onChooseStore);
}

/** The online shop's store and the function that chooses one by its `id`. */
export function useSelectedStore() {
  const [id, setId] = useReactiveState(selectedStoreIdReactiveVar);
  const savedId = useCachedQuery(STORE_QUERY)?.store?.id;
  // Goes through setId and not chooseStore, so restoring a saved store doesn't emit onChooseStore.
  useEffect(() => {
    if (!id && savedId) setId(savedId);
  }, [id, savedId, setId]);

  // Without an id the query is skipped, and '' merely satisfies the required variable.
  const store = useCachedQuery(READ_STORE, { variables: { storeId: id ?? '' }, skip: !id })?.readEcommerceStoreById;
  return [store ?? undefined, chooseStore] as const;
}
