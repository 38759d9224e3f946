/*
 * Copies a shopping list into the cart of the given store. The answer has a `success` field in
 * place of a message, so it offers no text that `refusedUnless` could compare with expected words.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { AddShoppingListToCartMutation, AddShoppingListToCartMutationVariables } from '@/api/types.generated';

export const ADD_SHOPPING_LIST_TO_CART_MUTATION: Operation<
  AddShoppingListToCartMutation,
  AddShoppingListToCartMutationVariables
> = gql`
  mutation AddShoppingListToCart($shoppingListId: String!, $storeId: String!) {
    addShoppingListToCart(shoppingListId: $shoppingListId, storeId: $storeId) {
      success
    }
  }
`;

export const useAddShoppingListToCartMutation = mutationHook(ADD_SHOPPING_LIST_TO_CART_MUTATION, {
  refusal: neverRefused,
});
