/*
 * Loads the pick-up dates of a store's cart and the time ranges within each date, through an
 * immediate or a lazy hook.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { CartPickUpScheduleQuery, CartPickUpScheduleQueryVariables } from '@/api/types.generated';

/**
 * Ranges carry a disabled flag, so being listed doesn't by itself make a range selectable.
 */
export const PICKUP_SCHEDULE_QUERY: Operation<CartPickUpScheduleQuery, CartPickUpScheduleQueryVariables> = gql`
  query CartPickUpSchedule($storeId: ID!) {
    cartPickUpSchedule(storeId: $storeId) {
      scheduleDates {
        date
        scheduleTimeRanges {
          disabled
          fromTime
          id
          price
          toTime
        }
      }
    }
  }
`;

export const usePickupScheduleQuery = queryHook(PICKUP_SCHEDULE_QUERY);
export const usePickupScheduleLazyQuery = lazyQueryHook(PICKUP_SCHEDULE_QUERY);
