/*
 * Moves the cart to another store. The answer is a message without cart fields, so new prices and
 * items have to come from the cart query.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { ChangeCartStoreMutation, ChangeCartStoreMutationVariables } from '@/api/types.generated';

export const CHANGE_CART_STORE_MUTATION: Operation<ChangeCartStoreMutation, ChangeCartStoreMutationVariables> = gql`
  mutation ChangeCartStore($storeId: String!) {
    changeCartStore(storeId: $storeId) {
      message
    }
  }
`;

export const useChangeCartStoreMutation = mutationHook(CHANGE_CART_STORE_MUTATION, {
  refusal: refusedUnless('success'),
});
