import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { unlessSaid } from '@/api/refusal';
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
  repeatable: true,
  refusal: ({ updateConsumerAddress }) => {
    const message = updateConsumerAddress?.message;
    return message === 'updated' ? undefined : unlessSaid('success', message);
  },
});
