import { askAnew } from '@/client/askAnew';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { CART_QUERY } from '@/api/cart/Cart';
import { cartGain } from '@/api/cart/cartGain';
import { SHOPPING_LISTS_QUERY } from '@/api/lists/ShoppingLists';
import { unlessSaid } from '@/api/refusal';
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

const done: AddShoppingListToCartMutation = {
  addShoppingListToCart: { __typename: 'SuccessResponse', success: 'success' },
};

export const useAddShoppingListToCartMutation = mutationHook(ADD_SHOPPING_LIST_TO_CART_MUTATION, {
  refusal: ({ addShoppingListToCart }) => unlessSaid('success', addShoppingListToCart?.success),
  isRefusalUnsure: true,
  trace: cartGain(done, async ({ shoppingListId }, client) => {
    const { shoppingLists } = await askAnew(client, SHOPPING_LISTS_QUERY, {});
    const list = shoppingLists.find(({ id }) => id === shoppingListId);
    return (product) => list?.items.some(({ modelId }) => modelId === product.modelId) ?? false;
  }),
  makesOld: [CART_QUERY],
});
