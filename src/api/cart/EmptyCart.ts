/*
 * Removes everything from a store's cart. It can be declared idempotent because emptying an empty
 * cart changes nothing.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { EmptyCartMutation, EmptyCartMutationVariables } from '@/api/types.generated';

export const EMPTY_CART_MUTATION: Operation<EmptyCartMutation, EmptyCartMutationVariables> = gql`
  mutation EmptyCart($storeId: String!) {
    emptyCart(storeId: $storeId) {
      message
    }
  }
`;

export const useEmptyCartMutation = mutationHook(EMPTY_CART_MUTATION, {
  idempotent: true,
  refusal: refusedUnless('success'),
});
