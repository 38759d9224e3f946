/*
 * Loads the deliveries a store offers for an address, with their prices but no dates.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { DeliverySimulationQuery, DeliverySimulationQueryVariables } from '@/api/types.generated';

/**
 * A delivery has no single price here: deliveryValues lists prices by band, each bounded by from
 * and to.
 */
export const DELIVERY_SIMULATION_QUERY: Operation<DeliverySimulationQuery, DeliverySimulationQueryVariables> = gql`
  query DeliverySimulation($storeId: ID!, $addressId: ID!) {
    deliverySimulation(storeId: $storeId, addressId: $addressId) {
      deliveries {
        id
        name
        minOrderPrice
        deliveryValues {
          from
          to
          price
        }
      }
    }
  }
`;

export const useDeliverySimulationQuery = queryHook(DELIVERY_SIMULATION_QUERY);
