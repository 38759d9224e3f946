/*
 * Saves how the cart will be delivered and returns the regions available for that choice.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { SaveCartDeliveryTypeMutation, SaveCartDeliveryTypeMutationVariables } from '@/api/types.generated';

export const SAVE_CART_DELIVERY_TYPE_MUTATION: Operation<
  SaveCartDeliveryTypeMutation,
  SaveCartDeliveryTypeMutationVariables
> = gql`
  mutation SaveCartDeliveryType($storeId: ID!, $deliveryType: CartDeliveryType!, $addressId: ID) {
    saveCartDeliveryType(storeId: $storeId, deliveryType: $deliveryType, addressId: $addressId) {
      availableRegions {
        id
        name
        isValid
        minimumAmount
      }
      message
    }
  }
`;

/**
 * neverRefused means the message is not used to reject the save; callers have to look at
 * availableRegions, where isValid and minimumAmount are given per region.
 */
export const useSaveCartDeliveryTypeMutation = mutationHook(SAVE_CART_DELIVERY_TYPE_MUTATION, {
  idempotent: true,
  refusal: neverRefused,
});
