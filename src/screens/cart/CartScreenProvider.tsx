import type { PropsWithChildren } from 'react';
import { useDeliverySimulationQuery } from '@/api';
import type { DeliverySimulationQuery } from '@/api/types.generated';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

interface CartScreenValue {
  /** Follows the delivery type that is still to be saved in the cart or, if there's none, the selected one. */
  isDelivery: boolean;
  deliveries: NonNullable<DeliverySimulationQuery['deliverySimulation']>['deliveries'];
  isSimulating: boolean;
}

export const [CartScreenContext, useCartScreen] = requiredContext<CartScreenValue>('CartScreenProvider');

/** Fetches what delivery to the current address costs. Stores that deliver by region only know that in the checkout. */
export function CartScreenProvider({ children }: PropsWithChildren) {
  const { isLoggedIn, favoriteStore, favoriteDeliveryType, targetDeliveryTypeVariables, addressData } = useConsumer();
  const isDelivery = (targetDeliveryTypeVariables?.deliveryType ?? favoriteDeliveryType) === 'DELIVERY';
  const storeId = favoriteStore?.ecommerceId ?? '';
  const addressId = addressData?.id ?? '';
  const { data, loading } = useDeliverySimulationQuery({
    variables: { storeId, addressId },
    skip: !isLoggedIn || !isDelivery || favoriteStore?.logisticType === 'region' || !storeId || !addressId,
    fetchPolicy: 'cache-and-network',
  });

  const deliveries = data?.deliverySimulation?.deliveries ?? [];
  return (
    <CartScreenContext value={{ isDelivery, deliveries, isSimulating: loading && !data }}>{children}</CartScreenContext>
  );
}
