/*
 * Looks up stores by coordinates, postal code or address id, with `pickup` as a further optional
 * argument. The fragment's text must stay interpolated, because `...StoreFragment` only names it.
 * The returned list can be null.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { GetAllStoresQuery, GetAllStoresQueryVariables } from '@/api/types.generated';
import { STORE_FRAGMENT } from './StoreFragment';

export const GET_ALL_STORES_QUERY: Operation<GetAllStoresQuery, GetAllStoresQueryVariables> = gql`
  query GetAllStores($coordinates: LatLng, $postalCode: String, $addressId: String, $pickup: Boolean) {
    stores(coordinates: $coordinates, postalCode: $postalCode, addressId: $addressId, pickup: $pickup) {
      ...StoreFragment
    }
  }
  ${STORE_FRAGMENT}
`;

export const useGetAllStoresQuery = queryHook(GET_ALL_STORES_QUERY);
export const useGetAllStoresLazyQuery = lazyQueryHook(GET_ALL_STORES_QUERY);
