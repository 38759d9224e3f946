import { useEffect, useState } from 'react';
import { useCartDeliveryTypesQuery } from '@/api';
import { deliveryModeChangeRequiredReactiveVar } from '@/client/local/persistedVariables';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { useApp } from '@/state/app/AppContext';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { hasCoordinates } from '@/utils/geo';
import { isChangeRequired } from './isChangeRequired';

const PinQuestion = deferredPart(async () => (await import('./PinQuestion')).PinQuestion);

const POLL_INTERVAL = 180_000;

/** Watches whether the store still serves the shopper in the way they chose. */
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

  // A cart that has a type is about to make it the favourite one.
  const isUnchosen = Boolean(isLoggedIn && !favoriteDeliveryType && cartData && !cartData.deliveryType);
  // Unknown while an answer is awaited or has failed: the flag is then left alone.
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
  const unpinned = lacksPin ? addressData : null;
  // Stays mounted once it has asked: the next poll must not take the map away while the shopper moves it.
  const [wasAsked, setWasAsked] = useState(false);
  if (unpinned && !wasAsked) setWasAsked(true);

  return wasAsked && isLoggedIn && <PinQuestion address={unpinned} onPinned={() => void refetch()} />;
}
