/*
 * Shows the address being managed in a bottom sheet, with buttons to delete or edit it. The sheet
 * keeps no state: the provider's `currentAddress` decides whether it's open and what it shows, and
 * closing, deleting and editing are all handed back to the provider. If the address can't be
 * deleted, the button is disabled and a text tells the shopper so.
 */
import { AddressItem } from '@/components/addresses/AddressList/AddressItem';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { useMyAddresses } from './MyAddressesProvider';

export function AddressConfirmSheet() {
  // An `undefined` address means closed, so `onCloseConfirmSheet` has to clear it. The address
  // item needs its own guard, as the sheet's children are also created while there's no address.
  // Neither button says which address is meant: the provider has to know.
  const { currentAddress: address, canDelete, onCloseConfirmSheet, onDeleteAddress, onEditAddress } = useMyAddresses();
  return (
    <BottomSheetNew
      open={address !== undefined}
      onClose={onCloseConfirmSheet}
      title="screen.my_addresses.confirm_sheet_title"
    >
      {address && <AddressItem type="icon" data={address} />}
      <Separator mb="t4" />
      {!canDelete && (
        <Text color="gray.600" mb="t4">
          screen.my_addresses.cannot_delete_address
        </Text>
      )}
      <Container flexDirection="row" gap="t3">
        <Button flex={1} testID="delete" variant="cancel" disabled={!canDelete} onPress={onDeleteAddress}>
          component.button.delete
        </Button>
        <Button
          flex={1}
          testID="edit"
          variant="primary"
          accessibilityLabel={translate('component.button.edit')}
          onPress={onEditAddress}
        >
          <Container flexDirection="row" alignItems="center" gap="t2">
            <AwesomeIcon icon="pen" size="sm" color="client.primary.color" />
            <Text fontSize="md" fontWeight="600" color="client.primary.color">
              component.button.edit
            </Text>
          </Container>
        </Button>
      </Container>
    </BottomSheetNew>
  );
}
