/*
 * Reads the shopper's saved addresses, at once or on demand. `me` is aliased, so the list is at
 * `address_list.addresses`; the recoveries of creating and deleting an address read it there.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import { ADDRESS_FIELDS } from '@/api/selections';
import type { AddressesQuery, AddressesQueryVariables } from '@/api/types.generated';

export const ADDRESSES_QUERY: Operation<AddressesQuery, AddressesQueryVariables> = gql`
  query Addresses {
    address_list: me {
      id
      addresses {
        ${ADDRESS_FIELDS}
      }
    }
  }
`;

export const useAddressQuery = queryHook(ADDRESSES_QUERY);
export const useAddressLazyQuery = lazyQueryHook(ADDRESSES_QUERY);
