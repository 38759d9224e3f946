import { useEffect, useState } from 'react';
import { useCartDeliveryTypesQuery } from '@/api';
import { deliveryModeChangeRequiredReactiveVar } from '@/client/local/persistedVariables';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { useApp } from '@/state/app/AppContext';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { hasCoordinates } from '@/utils/geo';
import { isChangeRequired } from './isChangeRequired';

const PinPrompt = lazyComponent(async () => (await import('./PinPrompt')).PinPrompt);

const POLL_INTERVAL = 180_000;

/** Checks regularly whether the store still offers the chosen delivery type, and delivers to the address. */
export function DeliveryModeChecker() {
  const { company } = useApp();
  const { isLoggedIn, favoriteDeliveryType, favoriteStore, addressData } = useConsumer();
  const { cartData } = useCart();
  const storeId = favoriteStore?.ecommerceId ?? '';
  const { data, refetch } = useCartDeliveryTypesQuery({
    variables: { storeId, addressId: addressData?.id },
    skip: !isLoggedIn || !favoriteDeliveryType || !storeId,
    fetchPolicy: 'no-cache',
    pollInterval: POLL_INTERVAL,
    context: { canWait: true },
  });

  // If the cart has a delivery type, that's about to become the shopper's choice.
  const isUnchosen = Boolean(isLoggedIn && !favoriteDeliveryType && cartData && !cartData.deliveryType);
  // Undefined while loading and after a failure: the saved value then stays as it is.
  const isRequired =
    isUnchosen || (data && isChangeRequired(data.cartDeliveryTypes?.deliveryTypes, favoriteDeliveryType));
  useEffect(() => {
    if (isRequired !== undefined) deliveryModeChangeRequiredReactiveVar(isRequired);
  }, [isRequired, data, favoriteDeliveryType]);

  const lacksPin =
    isRequired &&
    favoriteDeliveryType === 'DELIVERY' &&
    company?.filterByGeoLocalization &&
    !hasCoordinates(addressData?.coordinates);
  const unpinnedAddress = lacksPin ? addressData : null;
  // Stays mounted once shown: the next poll mustn't remove the map while the shopper moves it.
  const [wasShown, setWasShown] = useState(false);
  if (unpinnedAddress && !wasShown) setWasShown(true);

  return wasShown && isLoggedIn && <PinPrompt address={unpinnedAddress} onPinned={() => void refetch()} />;
}
