/*
 * Turns the shopper's state into an icon and a translated label. The delivery type decides first;
 * only for delivery do the address and then the login matter.
 */
import { CartDeliveryType } from '@/api/enums.generated';
import { joinParts } from '@/components/stores/storeAddress';
import type { ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

export type ShopperLocation = Pick<
  ConsumerContextValue,
  'isLoggedIn' | 'favoriteStore' | 'favoriteDeliveryType' | 'targetDeliveryTypeVariables' | 'addressData'
>;

/**
 * Returns the delivery address or pickup store, or a prompt to choose one. It already reflects a delivery type that the
 * cart hasn't accepted yet.
 */
export function locationLine(shopper: ShopperLocation) {
  const { isLoggedIn, favoriteStore: store, addressData: address } = shopper;
  const deliveryType = shopper.targetDeliveryTypeVariables?.deliveryType ?? shopper.favoriteDeliveryType;

  // An unset type ends up here too, so pickup is the default.
  if (deliveryType !== CartDeliveryType.DELIVERY) {
    // The city decides whether a place is named at all: without it, the store's name is left out
    // as well.
    const city = store?.address?.city?.name;
    return {
      icon: 'store',
      label: translate('screen.home.pickup_at', { location: city ? joinParts([store.name, city], ' - ') : '' }),
    };
  }
  if (address) {
    // An empty part takes its comma with it: a street without a number gives just the street.
    const location = [address.street, address.number].filter(Boolean).join(', ');
    return { icon: 'location-dot', label: translate('screen.home.delivery_at', { location }) };
  }
  // Reached only without an address, so a guest who has one sees it instead of the login prompt.
  return isLoggedIn
    ? { icon: 'location-dot', label: translate('component.address_bottom_sheet.select_address') }
    : { icon: 'user', label: translate('screen.home.login_select_address') };
}
