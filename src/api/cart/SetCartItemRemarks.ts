/*
 * Stores the shopper's remarks on a cart item. The text is set and not appended, so the same
 * request can be repeated without a further effect, as the idempotent mark requires.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { SetCartItemRemarksMutation, SetCartItemRemarksMutationVariables } from '@/api/types.generated';

export const SET_CART_ITEM_REMARKS_MUTATION: Operation<
  SetCartItemRemarksMutation,
  SetCartItemRemarksMutationVariables
> = gql`
  mutation SetCartItemRemarks($data: SetCartItemRemarksInput!) {
    setCartItemRemarks(data: $data) {
      message
    }
  }
`;

export const useSetCartItemRemarksMutation = mutationHook(SET_CART_ITEM_REMARKS_MUTATION, {
  idempotent: true,
  refusal: refusedUnless('success'),
});
