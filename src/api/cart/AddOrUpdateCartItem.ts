/*
 * Puts a product into the cart or changes the item that is already there, and gets the whole item
 * back.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { PRODUCT_OPTION_FIELDS } from '@/api/selections';
import type { AddOrUpdateCartItemMutation, AddOrUpdateCartItemMutationVariables } from '@/api/types.generated';

/**
 * Selects the same item fields as the cart query. With `__typename` and `id` Apollo can match the
 * item to its cached copy, and a field left out here would keep its old value there.
 */
export const ADD_OR_UPDATE_CART_ITEM_MUTATION: Operation<
  AddOrUpdateCartItemMutation,
  AddOrUpdateCartItemMutationVariables
> = gql`
  mutation AddOrUpdateCartItem($data: AddOrUpdateCartItemInput!) {
    addOrUpdateCartItem(data: $data) {
      __typename
      cartItem {
        __typename
        id
        quantity
        price
        discount
        acceptSimilar
        remarks
        variant {
          id
          percentage
          name
          default
        }
        product {
          id
          modelId
          name
          slug
          image
          price
          priceWithDiscount
          discount
          quantityDescription
          initialWeight
          incrementalWeight
          stock
          limitSaleCart
          ${PRODUCT_OPTION_FIELDS}
        }
      }
    }
  }
`;

/**
 * Declared idempotent: the same input sent twice must leave the same cart, so a quantity has to be
 * the final amount and not an increment.
 */
export const useAddOrUpdateCartItemMutation = mutationHook(ADD_OR_UPDATE_CART_ITEM_MUTATION, {
  idempotent: true,
});
