/*
 * Saves changes to the consumer and the accepted terms, and returns the saved consumer.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { SAVED_CONSUMER_FIELDS } from '@/api/selections';
import type { UpdateConsumerMutation, UpdateConsumerMutationVariables } from '@/api/types.generated';

export const UPDATE_CONSUMER_MUTATION: Operation<UpdateConsumerMutation, UpdateConsumerMutationVariables> = gql`
  mutation UpdateConsumer($data: UpdateConsumerInput!, $acceptedTerms: [AppTermInput!]) {
    updateConsumer(data: $data, acceptedTerms: $acceptedTerms) {
      ${SAVED_CONSUMER_FIELDS}
    }
  }
`;

/**
 * Declared idempotent, so `data` should hold final values: sending the same input twice must leave
 * the same consumer.
 */
export const useUpdateConsumerMutation = mutationHook(UPDATE_CONSUMER_MUTATION, { idempotent: true });
