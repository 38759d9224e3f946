/*
 * Takes the shopper from the cart to the checkout through a series of checks, several of which end
 * the run. A press runs advance, which finishes by saving the delivery type; the answer either
 * opens the checkout or brings regions to choose from in a sheet, and saving a region opens the
 * checkout too. If the address lacks coordinates that the store needs, the run ends at locating
 * it, and confirming the pin on the map continues with the same save.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { MapView } from '@/components/addresses/PinMap/MapView';
import { useGetCoords } from '@/components/addresses/useGetCoords';
import { useSaveAddressPin } from '@/components/addresses/useSaveAddressPin';
import { Button } from '@/components/Button/Button';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { Emitter } from '@/utils/emitter';
import { hasCoordinates, type LatLng } from '@/utils/geo';
import type { Region } from './SelectRegionBottomSheet';

const SelectRegionBottomSheet = lazyComponent(
  async () => (await import('./SelectRegionBottomSheet')).SelectRegionBottomSheet,
);

/** Opens the checkout, after the pin map and the choice of a region if the store needs them. */
export function AdvanceButton({ loading, disabled }: { loading: boolean; disabled: boolean }) {
  const { cartData, refetchCart, waitForChanges, saveCartDeliveryType } = useCart();
  const { favoriteStore, favoriteDeliveryType, addressData, handleChangeFavoriteStore } = useConsumer();
  const navigation = useNavigation();
  const { navigate } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const { locateAddress, isLocating, coordinates, showMap, onChangeShowMap } = useGetCoords();
  const savePin = useSaveAddressPin();
  // Stays set after the sheet is closed, so the sheet remains mounted and isRegionSheetOpen alone
  // shows or hides it.
  const [regions, setRegions] = useState<Region[]>();
  const [isRegionSheetOpen, setIsRegionSheetOpen] = useState(false);

  const closeRegions = () => setIsRegionSheetOpen(false);
  const closeMap = () => onChangeShowMap(false);

  // A save can finish after the shopper has left the cart; the focus check then keeps the checkout
  // from opening over another screen.
  const openCheckout = () => {
    closeRegions();
    if (navigation.isFocused()) navigate('checkout');
  };

  // A rejected save becomes a message and the returned promise still resolves, so callers need no
  // error handling of their own.
  const saveDeliveryType = () =>
    saveCartDeliveryType().then(
      (response) => {
        // Without a response nothing more happens: no checkout, no sheet and no message from here.
        if (!response) return;
        const availableRegions = response.saveCartDeliveryType?.availableRegions;
        if (!availableRegions?.length) return openCheckout();
        setRegions(availableRegions);
        setIsRegionSheetOpen(true);
      },
      ({ message }: Error) => showSnackbar(message, 'danger'),
    );

  const [advance, isBusy] = useSingleRun(async () => {
    if (!favoriteStore || !cartData?.cartTotalValue) return;
    const isDelivery = favoriteDeliveryType === 'DELIVERY';
    if (isDelivery && !addressData?.id) {
      navigate('address_form_modal', { saveOnCache: true, origin: 'addressSheet' });
      // On iOS, a modal covers the messages that were shown before it.
      setTimeout(() => showSnackbar(translate('screen.cart.select_address'), 'danger'), 300);
      return;
    }
    // Changed items have to be confirmed first, so this run ends with the event and the shopper
    // presses the button again later.
    if (cartData.changedCartItems?.length) return Emitter.emit('onUnconfirmedChanges');
    // A new cart has no store yet.
    if (cartData.storeId && cartData.storeId !== favoriteStore.ecommerceId) {
      handleChangeFavoriteStore(favoriteStore);
      // The cached cart is still the old store's if it couldn't be fetched after a confirmed change of store.
      return refetchCart();
    }
    // Pending cart changes must settle before the delivery type is saved; a falsy result stops the
    // run.
    if (!(await waitForChanges())) return;
    // Delivery from a 'geo' store to an address without coordinates goes to locateAddress and ends
    // here. Pickup from the same store goes straight to the save.
    const needsPin = isDelivery && favoriteStore.logisticType === 'geo' && !hasCoordinates(addressData?.coordinates);
    if (needsPin && addressData) return locateAddress(addressData);
    await saveDeliveryType();
  });

  // The pin is saved before the delivery type. If savePin reports no success, the map stays open
  // for another try.
  const confirmPin = async (point: LatLng) => {
    if (!addressData || !(await savePin(addressData.id, point))) return;
    await saveDeliveryType();
    closeMap();
  };

  return (
    <>
      <Button testID="advance" loading={loading || isBusy || isLocating} disabled={disabled} onPress={advance}>
        screen.cart.advance_button
      </Button>
      <MapView coords={coordinates} isOpen={showMap} onClose={closeMap} onConfirm={confirmPin} />
      {regions && (
        <SelectRegionBottomSheet
          regions={regions}
          isOpen={isRegionSheetOpen}
          onClose={closeRegions}
          onSaved={openCheckout}
        />
      )}
    </>
  );
}
