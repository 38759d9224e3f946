import { askAnew } from '@/client/askAnew';
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { CART_QUERY } from '@/api/cart/Cart';
import { cartGain } from '@/api/cart/cartGain';
import { ORDER_DETAILS_QUERY } from '@/api/orders/OrderDetails';
import { unlessEmpty } from '@/api/refusal';
import type { AddOrderItemsToCartMutation, AddOrderItemsToCartMutationVariables } from '@/api/types.generated';

export const ADD_ORDER_ITEMS_TO_CART_MUTATION: Operation<
  AddOrderItemsToCartMutation,
  AddOrderItemsToCartMutationVariables
> = gql`
  mutation AddOrderItemsToCart($id: String!) {
    addOrderItemsToCart(id: $id) {
      changedReBuyItems {
        __typename
        ... on RemovedCartItemChange {
          product {
            name
          }
        }
        ... on UpdatedCartItemChange {
          product {
            name
          }
          updates {
            __typename
            ... on QuantityCartItemUpdate {
              fromQuantity
              toQuantity
            }
            ... on PriceCartItemUpdate {
              fromPrice
              toPrice
            }
          }
        }
      }
    }
  }
`;

const done: AddOrderItemsToCartMutation = {
  addOrderItemsToCart: { __typename: 'AddOrderItemsToCartResponse', changedReBuyItems: [] },
};

export const useAddOrderItemsToCartMutation = mutationHook(ADD_ORDER_ITEMS_TO_CART_MUTATION, {
  refusal: ({ addOrderItemsToCart }) => unlessEmpty(addOrderItemsToCart),
  trace: cartGain(done, async ({ id }, client) => {
    const { order } = await askAnew(client, ORDER_DETAILS_QUERY, { orderId: id });
    return (product) => order?.orderItems?.some((item) => item.product?.id === product.id) ?? false;
  }),
  makesOld: [CART_QUERY],
});
