import { useNavigation } from '@react-navigation/native';
import { CartDeliveryType } from '@/api/enums.generated';
import { useNavigator } from '@/hooks/useNavigator';
import { useOpenHome } from '@/hooks/useOpenHome';
import { useCartActions } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useDeliveryMode } from './DeliveryModeProvider';

/** Returns a function that saves the shopper's choices and leaves the screen, without waiting for the back end. */
export function useSaveDeliveryMode() {
  const { deliveryType, chosenStore, address, temporaryAddress } = useDeliveryMode();
  const { params, navigate, back } = useNavigator<'delivery_mode'>();
  const navigation = useNavigation();
  const openHome = useOpenHome();
  const consumer = useConsumer();
  const { refetchCart } = useCartActions();

  return () => {
    // A second press may arrive while the screen is sliding away.
    if (!chosenStore || !navigation.isFocused()) return;
    if (params.isInitialFlow) {
      consumer.handleChangeFavoriteDeliveryType(deliveryType);
      consumer.handleChangeFavoriteStore(chosenStore);
      return openHome('tab_home');
    }

    const isOtherStore = chosenStore.id !== consumer.favoriteStore?.id;
    // Also true if no address was picked: Save then sends the delivery choice to the cart again.
    const isOtherAddress = temporaryAddress?.id !== consumer.addressData?.id;
    const isOtherDelivery = isOtherAddress || deliveryType !== consumer.favoriteDeliveryType;
    if (isOtherStore || isOtherDelivery) {
      if (!chosenStore.ecommerceId) return;
      const isDelivery = deliveryType === CartDeliveryType.DELIVERY;
      if (isDelivery && !address?.id && consumer.isLoggedIn)
        return navigate('address_form_modal', { saveOnCache: true, origin: 'addressSheet' });
      if (isOtherAddress && temporaryAddress) consumer.saveAddressCache(temporaryAddress);
      if (isOtherDelivery) {
        // The new type applies at once, and is kept as the target until the cart has accepted it: otherwise a late
        // response would undo it.
        consumer.handleChangeFavoriteDeliveryType(deliveryType);
        consumer.onChangeTargetDeliveryTypeVariables({
          deliveryType,
          storeId: chosenStore.ecommerceId,
          addressId: isDelivery ? address?.id : undefined,
        });
      }
      if (isOtherStore) consumer.handleChangeFavoriteStore(chosenStore);
      else void refetchCart();
    }

    if (params.isRedirecting) openHome('tab_home');
    else back();
  };
}
