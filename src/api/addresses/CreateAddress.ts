/*
 * Creates an address and, when the outcome is unclear, finds out from a fresh address list whether
 * it was saved. The list known beforehand is compared with the fresh one, and a new address that
 * matches the input is turned into the answer the mutation would have given.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { ADDRESSES_QUERY } from '@/api/addresses/Addresses';
import type { CreateAddressMutation, CreateAddressMutationVariables } from '@/api/types.generated';

export const CREATE_ADDRESS: Operation<CreateAddressMutation, CreateAddressMutationVariables> = gql`
  mutation CreateAddress($data: ConsumerAddressInput!) {
    createConsumerAddress(data: $data) {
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
            name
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

export const useAddressMutation = mutationHook(CREATE_ADDRESS, {
  // A missing consumer or an empty list counts as refused; one address is enough to pass.
  refusal: (consumer) => (consumer?.addresses?.length ? undefined : ''),
  recovery: ({ data: { postalCode, number } }, client) => {
    // Read before the inner function runs, since the fresh answer may replace the cached list.
    // With nothing cached, every address counts as new, and postal code and number alone decide.
    const before = client.readQuery({ query: ADDRESSES_QUERY })?.address_list?.addresses;
    return async () => {
      const { address_list: consumer } = await fetchFresh(client, ADDRESSES_QUERY, {});
      const isNew = (address: { id: string }) => !before?.some(({ id }) => id === address.id);
      // Of several matches the last in the list is taken.
      const address = consumer?.addresses?.findLast(
        (each) => isNew(each) && each.postalCode === postalCode && each.number === number,
      );
      if (!consumer || !address) return undefined;
      const { city } = address;
      // A recovered answer has null as the state's name and holds just the new address, so callers
      // can't rely on either being complete.
      const completeCity = city && { ...city, state: city.state && { ...city.state, name: null } };
      return { createConsumerAddress: { ...consumer, addresses: [{ ...address, city: completeCity }] } };
    };
  },
  refetchQueries: [ADDRESSES_QUERY],
});
