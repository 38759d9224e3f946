/*
 * Files a request to delete the consumer's account through a mutation hook. It has no variables,
 * so nothing the caller passes says which consumer is meant; that has to come from the request
 * itself.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type {
  CreateConsumerDeleteRequestMutation,
  CreateConsumerDeleteRequestMutationVariables,
} from '@/api/types.generated';

export const CREATE_CONSUMER_DELETE_REQUEST_MUTATION: Operation<
  CreateConsumerDeleteRequestMutation,
  CreateConsumerDeleteRequestMutationVariables
> = gql`
  mutation CreateConsumerDeleteRequest {
    createConsumerDeleteRequest {
      message
    }
  }
`;

export const useCreateConsumerDeleteRequestMutation = mutationHook(CREATE_CONSUMER_DELETE_REQUEST_MUTATION, {
  refusal: neverRefused,
});
