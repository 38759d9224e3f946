/*
 * Changes a saved address. It is declared idempotent, so sending the same data twice must end in
 * the same address. The answer is a bare message, from which a cached address can't take its new
 * values.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { UpdateConsumerAddressMutation, UpdateConsumerAddressMutationVariables } from '@/api/types.generated';

export const UPDATE_CONSUMER_ADDRESS_MUTATION: Operation<
  UpdateConsumerAddressMutation,
  UpdateConsumerAddressMutationVariables
> = gql`
  mutation UpdateConsumerAddress($data: ConsumerAddressUpdateInput!) {
    updateConsumerAddress(data: $data) {
      message
    }
  }
`;

export const useUpdateConsumerAddressMutation = mutationHook(UPDATE_CONSUMER_ADDRESS_MUTATION, {
  idempotent: true,
  refusal: refusedUnless('success', 'updated'),
});
