/*
 * Checks a card for a store's cart, flagged secret because the variables carry card data.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { ValidateCardMutation, ValidateCardMutationVariables } from '@/api/types.generated';

export const VALIDATE_CARD_MUTATION: Operation<ValidateCardMutation, ValidateCardMutationVariables> = gql`
  mutation ValidateCard($storeId: ID!, $saveCard: Boolean, $card: CardInput) {
    validateCartCard(storeId: $storeId, saveCard: $saveCard, card: $card) {
      code
      message
    }
  }
`;

export const useValidateCardMutation = mutationHook(VALIDATE_CARD_MUTATION, {
  secret: true,
  // Code 'INVALID' returns a string even when the message is null, which keeps it distinct from
  // undefined, the result for any other code or a missing response.
  refusal: (response) => (response?.code === 'INVALID' ? (response.message ?? '') : undefined),
});
