/*
 * Saves an online payment method as the cart's choice.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type {
  SaveCartOnlinePaymentMethodMutation,
  SaveCartOnlinePaymentMethodMutationVariables,
} from '@/api/types.generated';

/**
 * Only the method id is sent. Card details and installments are not part of this step; the order
 * mutation takes them as its own variables.
 */
export const SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION: Operation<
  SaveCartOnlinePaymentMethodMutation,
  SaveCartOnlinePaymentMethodMutationVariables
> = gql`
  mutation SaveCartOnlinePaymentMethod($storeId: ID!, $paymentMethodId: ID!) {
    saveCartOnlinePaymentMethod(storeId: $storeId, paymentMethodId: $paymentMethodId) {
      message
    }
  }
`;

export const useSaveCartOnlinePaymentMethodMutation = mutationHook(SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION, {
  idempotent: true,
  refusal: refusedUnless('success'),
});
