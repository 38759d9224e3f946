import { askAnew } from '@/client/askAnew';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { CART_QUERY } from '@/api/cart/Cart';
import { cartGain } from '@/api/cart/cartGain';
import { COMBO_QUERY } from '@/api/catalogue/Combo';
import { unlessSaid } from '@/api/refusal';
import type { AddComboToCartMutation, AddComboToCartMutationVariables } from '@/api/types.generated';

export const ADD_COMBO_TO_CART_MUTATION: Operation<AddComboToCartMutation, AddComboToCartMutationVariables> = gql`
  mutation AddComboToCart($addComboToCartId: String!, $storeId: String!) {
    addComboToCart(id: $addComboToCartId, storeId: $storeId) {
      message
    }
  }
`;

const done: AddComboToCartMutation = { addComboToCart: { __typename: 'CartMutationResponse', message: 'success' } };

export const useAddComboToCartMutation = mutationHook(ADD_COMBO_TO_CART_MUTATION, {
  refusal: ({ addComboToCart }) => unlessSaid('success', addComboToCart?.message),
  isRefusalUnsure: true,
  trace: cartGain(done, async ({ addComboToCartId: comboId, storeId }, client) => {
    const { combo } = await askAnew(client, COMBO_QUERY, { comboId, storeId });
    return (product) => combo?.comboItems?.some(({ id }) => id === product.id) ?? false;
  }),
  makesOld: [CART_QUERY],
});
