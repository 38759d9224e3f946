/*
 * Loads the delivery types open to a store's cart, with a minimum price for each.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { CartDeliveryTypesQuery, CartDeliveryTypesQueryVariables } from '@/api/types.generated';

/**
 * addressId is nullable, so the types can be requested before an address is chosen;
 * deliversAddress is reported per type.
 */
export const CART_DELIVERY_TYPES_QUERY: Operation<CartDeliveryTypesQuery, CartDeliveryTypesQueryVariables> = gql`
  query CartDeliveryTypes($storeId: ID!, $addressId: ID) {
    cartDeliveryTypes(storeId: $storeId, addressId: $addressId) {
      deliveryTypes {
        deliveryType
        minPrice
        deliversAddress
      }
    }
  }
`;

export const useCartDeliveryTypesQuery = queryHook(CART_DELIVERY_TYPES_QUERY);
