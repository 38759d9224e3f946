/*
 * Saves an offline payment method as the cart's choice, along with the amount to give change for.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type {
  SaveCartOfflinePaymentMethodMutation,
  SaveCartOfflinePaymentMethodMutationVariables,
} from '@/api/types.generated';

/**
 * changeFor is a non-null Float, so a caller must send a number even for a method that takes no
 * change.
 */
export const SAVE_CART_OFFLINE_PAYMENT_METHOD_MUTATION: Operation<
  SaveCartOfflinePaymentMethodMutation,
  SaveCartOfflinePaymentMethodMutationVariables
> = gql`
  mutation SaveCartOfflinePaymentMethod($storeId: ID!, $paymentMethodId: ID!, $changeFor: Float!) {
    saveCartOfflinePaymentMethod(storeId: $storeId, paymentMethodId: $paymentMethodId, changeFor: $changeFor) {
      message
    }
  }
`;

export const useSaveCartOfflinePaymentMethodMutation = mutationHook(SAVE_CART_OFFLINE_PAYMENT_METHOD_MUTATION, {
  idempotent: true,
  refusal: refusedUnless('success'),
});
