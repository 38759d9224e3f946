/*
 * Saves the chosen pick-up time range for a store's cart.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type { SaveCartPickUpScheduleMutation, SaveCartPickUpScheduleMutationVariables } from '@/api/types.generated';

/**
 * Unlike the delivery counterpart, it takes no address or schedule item: the time range id alone
 * identifies the slot. receiverName is optional.
 */
export const SAVE_CART_PICKUP_SCHEDULE_MUTATION: Operation<
  SaveCartPickUpScheduleMutation,
  SaveCartPickUpScheduleMutationVariables
> = gql`
  mutation SaveCartPickUpSchedule($storeId: ID!, $timeRangeId: ID!, $receiverName: ID) {
    saveCartPickUpSchedule(storeId: $storeId, timeRangeId: $timeRangeId, receiverName: $receiverName) {
      message
    }
  }
`;

export const useSaveCartPickupScheduleMutation = mutationHook(SAVE_CART_PICKUP_SCHEDULE_MUTATION, {
  idempotent: true,
  refusal: refusedUnless('success'),
});
