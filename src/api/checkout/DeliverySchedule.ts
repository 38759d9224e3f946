/*
 * Loads the delivery options for a cart and address, each with its own dates and time ranges,
 * through an immediate or a lazy hook.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { DeliveryScheduleQuery, DeliveryScheduleQueryVariables } from '@/api/types.generated';

/**
 * Price appears at two levels, deliveryPrice on the delivery and price on the time range. Products
 * that can only be picked up are listed beside the deliveries, not inside them.
 */
export const DELIVERY_SCHEDULE_QUERY: Operation<DeliveryScheduleQuery, DeliveryScheduleQueryVariables> = gql`
  query DeliverySchedule($storeId: ID!, $addressId: ID!) {
    cartDeliverySchedule(storeId: $storeId, addressId: $addressId) {
      deliveries {
        deliveryPrice
        description
        id
        minOrderPrice
        name
        pickupOnlyProductsAllowed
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
      pickupOnlyProducts {
        product {
          name
          id
        }
      }
    }
  }
`;

export const useDeliveryScheduleQuery = queryHook(DELIVERY_SCHEDULE_QUERY);
export const useDeliveryScheduleLazyQuery = lazyQueryHook(DELIVERY_SCHEDULE_QUERY);
