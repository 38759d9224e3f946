/*
 * Removes one item from the cart. The answer confirms it with a message and has no items, so it
 * can't shorten a cached item list by itself.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { RemoveCartItemMutation, RemoveCartItemMutationVariables } from '@/api/types.generated';

export const REMOVE_CART_ITEM_MUTATION: Operation<RemoveCartItemMutation, RemoveCartItemMutationVariables> = gql`
  mutation RemoveCartItem($data: RemoveCartItemInput!) {
    removeCartItem(data: $data) {
      __typename
      message
    }
  }
`;

export const useRemoveCartItem = mutationHook(REMOVE_CART_ITEM_MUTATION, { refusal: refusedUnless('success') });
