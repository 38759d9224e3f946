/*
 * Saves the chosen region for a store's cart, with an optional address.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { SaveCartRegionMutation, SaveCartRegionMutationVariables } from '@/api/types.generated';

/**
 * The field is saveRegionCart although the operation is SaveCartRegion, so the result must be read
 * from data.saveRegionCart.
 */
export const SAVE_CART_REGION_MUTATION: Operation<SaveCartRegionMutation, SaveCartRegionMutationVariables> = gql`
  mutation SaveCartRegion($storeId: ID!, $regionId: ID!, $addressId: ID) {
    saveRegionCart(storeId: $storeId, regionId: $regionId, addressId: $addressId) {
      message
    }
  }
`;

export const useSaveCartRegionMutation = mutationHook(SAVE_CART_REGION_MUTATION, {
  idempotent: true,
  refusal: neverRefused,
});
