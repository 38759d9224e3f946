import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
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

export const useDeleteConsumerAddressMutation = mutationHook(DELETE_CONSUMER_ADDRESS_MUTATION);
