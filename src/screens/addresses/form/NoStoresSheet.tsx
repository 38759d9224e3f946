/*
 * Draws the sheet that opens when the search finds no store for the address. Its state and actions
 * come from useAddressForm, so it has to be rendered below AddressFormProvider.
 */
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useApp } from '@/state/app/AppContext';
import { useAddressForm } from './AddressFormProvider';

/** No store serves the address: offers to enter another one or, if available, pickup. */
export function NoStoresSheet() {
  // Undefined while there is no company, which counts as no pickup: the message changes and the
  // second button is left out.
  const hasPickup = useApp().company?.hasStoresWithPickUp;
  // Choosing to enter another address only closes the sheet, and the form beneath it stays filled
  // in.
  const { showNoStoresSheet, onCloseNoStoresSheet: onClose, onPickup } = useAddressForm();

  return (
    <BottomSheetNew
      open={showNoStoresSheet}
      onClose={onClose}
      title="screen.address_form.no_stores_title"
      titleSize="xl"
    >
      <Container gap="t3">
        <Text fontSize="md" mb="t3">
          {hasPickup ? 'screen.address_form.no_stores_message' : 'screen.address_form.no_stores_message_no_pickup'}
        </Text>
        <Button testID="fill_another_address" onPress={onClose}>
          screen.address_form.fill_another_address
        </Button>
        {hasPickup && (
          <Button testID="select_store_pickup" variant="primary" px="t2" py="t1" onPress={onPickup}>
            screen.address_form.select_store_pickup
          </Button>
        )}
      </Container>
    </BottomSheetNew>
  );
}
