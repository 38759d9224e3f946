/*
 * Asks the back end to drop the invalid items from a store's cart. Which items those are is
 * decided there: the request names the store alone, and the answer doesn't list what was removed.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { RemoveCartInvalidItemsMutation, RemoveCartInvalidItemsMutationVariables } from '@/api/types.generated';

export const REMOVE_CART_INVALID_ITEMS_MUTATION: Operation<
  RemoveCartInvalidItemsMutation,
  RemoveCartInvalidItemsMutationVariables
> = gql`
  mutation RemoveCartInvalidItems($storeId: String!) {
    removeCartInvalidItems(storeId: $storeId) {
      message
    }
  }
`;

export const useRemoveCartInvalidItemsMutation = mutationHook(REMOVE_CART_INVALID_ITEMS_MUTATION, {
  refusal: refusedUnless('success'),
});
