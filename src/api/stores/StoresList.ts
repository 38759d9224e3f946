/*
 * Fetches the app's stores without variables. It selects `id` next to the spread because
 * `AppStoreFragment` leaves it out, and rows need an identity.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { StoresListQuery, StoresListQueryVariables } from '@/api/types.generated';
import { APP_STORE_FRAGMENT } from './AppStoreFragment';

export const STORES_LIST_QUERY: Operation<StoresListQuery, StoresListQueryVariables> = gql`
  query StoresList {
    appStores {
      id
      ...AppStoreFragment
    }
  }
  ${APP_STORE_FRAGMENT}
`;

export const useStoresListQuery = queryHook(STORES_LIST_QUERY);
