/*
 * Saves the free-text remarks of a store's cart.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { SaveCartRemarksMutation, SaveCartRemarksMutationVariables } from '@/api/types.generated';

/**
 * remarks is non-null, so clearing the text means sending an empty string, not null or an omitted
 * variable.
 */
export const SAVE_CART_REMARKS_MUTATION: Operation<SaveCartRemarksMutation, SaveCartRemarksMutationVariables> = gql`
  mutation SaveCartRemarks($storeId: ID!, $remarks: String!) {
    saveCartRemarks(storeId: $storeId, remarks: $remarks) {
      message
    }
  }
`;

export const useSaveCartRemarksMutation = mutationHook(SAVE_CART_REMARKS_MUTATION, {
  idempotent: true,
  refusal: neverRefused,
});
