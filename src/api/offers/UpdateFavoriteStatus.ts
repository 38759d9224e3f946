/*
 * Marks a product as a favorite or removes the mark. `favorite` carries the wanted state, so this
 * isn't a toggle: repeating a call asks for the same state again.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { UpdateFavoriteStatusMutation, UpdateFavoriteStatusMutationVariables } from '@/api/types.generated';

export const UPDATE_FAVORITE_STATUS_MUTATION: Operation<
  UpdateFavoriteStatusMutation,
  UpdateFavoriteStatusMutationVariables
> = gql`
  mutation UpdateFavoriteStatus($favorite: Boolean!, $sku: String, $groupId: String) {
    updateProductFavoriteStatus(favorite: $favorite, sku: $sku, groupId: $groupId) {
      favorited
      success
    }
  }
`;

export const useUpdateFavoriteStatusMutation = mutationHook(UPDATE_FAVORITE_STATUS_MUTATION, {
  idempotent: true,
  // A missing response counts as a refusal too, just as `success: false` does.
  refusal: (response) => (response?.success ? undefined : ''),
});
