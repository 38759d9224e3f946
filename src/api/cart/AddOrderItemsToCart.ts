/*
 * Puts the items of an earlier order into the cart again and reports which of them changed on the
 * way.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { AddOrderItemsToCartMutation, AddOrderItemsToCartMutationVariables } from '@/api/types.generated';

/**
 * `__typename` tells the kinds of change apart. A removed item has just its product's name, while
 * an updated one lists its updates, for instance a quantity that went from 3 to 2, or a new price.
 */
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

export const useAddOrderItemsToCartMutation = mutationHook(ADD_ORDER_ITEMS_TO_CART_MUTATION, {
  refusal: neverRefused,
});
