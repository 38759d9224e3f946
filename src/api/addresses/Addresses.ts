import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { AddressesQuery, AddressesQueryVariables } from '@/api/types.generated';

export const ADDRESSES_QUERY: Operation<AddressesQuery, AddressesQueryVariables> = gql`
  query Addresses {
    address_list: me {
      id
      addresses {
        id
        postalCode
        street
        neighborhood
        number
        complement
        type
        city {
          id
          name
          state {
            federativeUnit
          }
        }
        coordinates {
          lat
          lng
        }
        main
      }
    }
  }
`;

export const useAddressQuery = queryHook(ADDRESSES_QUERY);
export const useAddressLazyQuery = lazyQueryHook(ADDRESSES_QUERY);
