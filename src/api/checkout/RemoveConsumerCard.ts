/*
 * Removes a saved card, identified by its token id, from a store.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { RemoveConsumerCardMutation, RemoveConsumerCardMutationVariables } from '@/api/types.generated';

export const REMOVE_CONSUMER_CARD_MUTATION: Operation<RemoveConsumerCardMutation, RemoveConsumerCardMutationVariables> =
  gql`
    mutation RemoveConsumerCard($storeId: ID!, $tokenCreditCardId: ID!) {
      removeConsumerCard(storeId: $storeId, tokenCreditCardId: $tokenCreditCardId) {
        message
      }
    }
  `;

/**
 * Two values are given to refusedUnless here, 'success' and 'deleted', where the other checkout
 * mutations that use it give only 'success'.
 */
export const useRemoveConsumerCardMutation = mutationHook(REMOVE_CONSUMER_CARD_MUTATION, {
  refusal: refusedUnless('success', 'deleted'),
});
