/*
 * Fetches one store by id or slug. Both variables are optional, so the compiler accepts a call
 * with neither, and the returned store can be null.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { StoreQuery, StoreQueryVariables } from '@/api/types.generated';
import { STORE_FRAGMENT } from './StoreFragment';

export const STORE_QUERY: Operation<StoreQuery, StoreQueryVariables> = gql`
  query Store($storeId: String, $slug: String) {
    store(id: $storeId, slug: $slug) {
      ...StoreFragment
    }
  }
  ${STORE_FRAGMENT}
`;

export const useStoreQuery = queryHook(STORE_QUERY);
export const useStoreLazyQuery = lazyQueryHook(STORE_QUERY);
