import { useNavigation } from '@react-navigation/native';
import { CartDeliveryType, useSaveCartDeliveryTypeMutation } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useOpenHome } from '@/hooks/useOpenHome';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer, type TargetDeliveryType } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { useDeliveryMode } from './DeliveryModeProvider';

/** Commits the choice and leaves, without waiting for the back end. */
export function useSaveDeliveryMode() {
  const { deliveryType, chosenStore, address, temporaryAddress } = useDeliveryMode();
  const { params, back } = useNavigator<'delivery_mode'>();
  const navigation = useNavigation();
  const openHome = useOpenHome();
  const consumer = useConsumer();
  const { refetchCart } = useCart();
  const { showSnackbar, tellUnexpected } = useSnackBar();
  const [saveCartDeliveryType] = useSaveCartDeliveryTypeMutation();

  const saveDeliveryType = async (variables: TargetDeliveryType) => {
    const { data, error } = await saveCartDeliveryType({ variables, onError: tellUnexpected });
    // The cart tells of its own failure.
    if (data || error) await refetchCart().catch(() => {});
  };

  return () => {
    // A second press may hit the screen while it slides away.
    if (!chosenStore || !navigation.isFocused()) return;
    if (params.isInitialFlow) {
      consumer.handleChangeFavoriteDeliveryType(deliveryType);
      consumer.handleChangeFavoriteStore(chosenStore);
      return openHome('tab_home');
    }

    const isOtherStore = chosenStore.id !== consumer.favoriteStore?.id;
    const isOtherAddress = temporaryAddress?.id !== consumer.addressData?.id;
    const isOtherWay = isOtherAddress || deliveryType !== consumer.favoriteDeliveryType;
    if (isOtherStore || isOtherWay) {
      if (!chosenStore.ecommerceId) return;
      // Typed before the login: the back end doesn't know it.
      const isUnsaved = deliveryType === CartDeliveryType.DELIVERY && !address?.id;
      if (isUnsaved && consumer.isLoggedIn) return showSnackbar(translate('screen.cart.select_address'), 'danger');
      const variables = {
        deliveryType,
        storeId: chosenStore.ecommerceId,
        ...(deliveryType === CartDeliveryType.DELIVERY && { addressId: address?.id }),
      };
      if (isOtherAddress && temporaryAddress) consumer.saveAddressCache(temporaryAddress);
      if (isOtherStore) {
        // Kept until the other store's cart has come, which then takes the type and the address.
        if (isOtherWay) consumer.onChangeTargetDeliveryTypeVariables(variables);
        consumer.handleChangeFavoriteStore(chosenStore);
      } else void saveDeliveryType(variables);
    }

    if (params.isRedirecting) openHome('tab_home');
    else back();
  };
}
