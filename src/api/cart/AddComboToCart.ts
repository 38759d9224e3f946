/*
 * Adds a combo to the cart of one store. Unlike emptying the cart, it isn't declared idempotent,
 * since a repeated addition could put the combo in twice.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { AddComboToCartMutation, AddComboToCartMutationVariables } from '@/api/types.generated';

export const ADD_COMBO_TO_CART_MUTATION: Operation<AddComboToCartMutation, AddComboToCartMutationVariables> = gql`
  mutation AddComboToCart($addComboToCartId: String!, $storeId: String!) {
    addComboToCart(id: $addComboToCartId, storeId: $storeId) {
      message
    }
  }
`;

export const useAddComboToCartMutation = mutationHook(ADD_COMBO_TO_CART_MUTATION, {
  refusal: refusedUnless('success'),
});
