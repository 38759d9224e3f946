import { AddressList } from '@/components/addresses/AddressList/AddressList';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { AddressConfirmSheet } from './AddressConfirmSheet';
import { MyAddressesProvider, useMyAddresses } from './MyAddressesProvider';

/** The address book of a shopper who is logged in. */
export const MyAddresses = () => (
  <MyAddressesProvider>
    <MyAddressesScreen />
  </MyAddressesProvider>
);

function MyAddressesScreen() {
  useRedirectToLogin();
  const { data, isFetched, onRetry, showAddNew, onAddNew, mainId, onChangeMainAddress, onOpenConfirmSheet } =
    useMyAddresses();

  return (
    <Screen noScroll noScrollContentPadding="t0" bgStatusBar="client.primary.backgroundColor">
      <Container flex={1} width="100%" maxWidth={580} alignSelf="center" px="t2" pt="t5">
        <AddressList
          {...{ data, isFetched, onRetry, showAddNew, onAddNew }}
          type="list"
          currentAddressId={mainId}
          onPress={onChangeMainAddress}
          onPressRadioButton={onChangeMainAddress}
          onPressMoreButton={onOpenConfirmSheet}
        />
      </Container>
      <AddressConfirmSheet />
    </Screen>
  );
}
