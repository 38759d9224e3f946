/*
 * Saves the chosen delivery option and time range for a cart, for a given address and optionally a
 * named receiver.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type {
  SaveCartDeliveryScheduleMutation,
  SaveCartDeliveryScheduleMutationVariables,
} from '@/api/types.generated';

export const SAVE_CART_DELIVERY_SCHEDULE_MUTATION: Operation<
  SaveCartDeliveryScheduleMutation,
  SaveCartDeliveryScheduleMutationVariables
> = gql`
  mutation SaveCartDeliverySchedule(
    $addressId: ID!
    $storeId: ID!
    $deliveryScheduleItemId: ID!
    $timeRangeId: ID!
    $receiverName: String
  ) {
    saveCartDeliverySchedule(
      addressId: $addressId
      storeId: $storeId
      deliveryScheduleItemId: $deliveryScheduleItemId
      timeRangeId: $timeRangeId
      receiverName: $receiverName
    ) {
      message
    }
  }
`;

/**
 * Sending the same choice again leaves the same schedule saved, hence idempotent. The response has
 * only a message, so the refusal rule has no other field to go by.
 */
export const useSaveCartDeliveryScheduleMutation = mutationHook(SAVE_CART_DELIVERY_SCHEDULE_MUTATION, {
  idempotent: true,
  refusal: refusedUnless('success'),
});
