/*
 * Deletes an address by its id. If the outcome is unclear, a fresh address list decides: once the
 * id is gone from it, the deletion is taken as done.
 */
import { fetchFresh } from '@/client/fetchFresh';
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import { ADDRESSES_QUERY } from '@/api/addresses/Addresses';
import type { DeleteConsumerAddressMutation, DeleteConsumerAddressMutationVariables } from '@/api/types.generated';

export const DELETE_CONSUMER_ADDRESS_MUTATION: Operation<
  DeleteConsumerAddressMutation,
  DeleteConsumerAddressMutationVariables
> = gql`
  mutation DeleteConsumerAddress($addressId: String!) {
    deleteConsumerAddress(addressId: $addressId) {
      message
    }
  }
`;

/**
 * Stands in for the server's answer after a recovery; its message is one of the words given to
 * `refusedUnless`.
 */
const done: DeleteConsumerAddressMutation = {
  deleteConsumerAddress: { __typename: 'MessageResponse', message: 'deleted' },
};

export const useDeleteConsumerAddressMutation = mutationHook(DELETE_CONSUMER_ADDRESS_MUTATION, {
  refusal: refusedUnless('success', 'deleted'),
  recovery:
    ({ addressId }, client) =>
    async () => {
      const { address_list: consumer } = await fetchFresh(client, ADDRESSES_QUERY, {});
      // A missing list proves nothing and gives undefined, whereas an empty list shows that the
      // address is gone.
      return !consumer?.addresses || consumer.addresses.some(({ id }) => id === addressId) ? undefined : done;
    },
});
