/*
 * Reads the last purchased store without variables. The store can be null, and so can its name,
 * `clubId` and coordinates when it is present.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { LastPurchasedStoreQuery, LastPurchasedStoreQueryVariables } from '@/api/types.generated';

export const LAST_PURCHASED_STORE_QUERY: Operation<LastPurchasedStoreQuery, LastPurchasedStoreQueryVariables> = gql`
  query LastPurchasedStore {
    lastPurchasedStore {
      id
      name
      clubId
      coordinates {
        lat
        lng
      }
    }
  }
`;

export const useLastPurchasedStoreQuery = queryHook(LAST_PURCHASED_STORE_QUERY);
