/*
 * Draws the address book as a list in which pressing a row or its radio button makes that address
 * the main one, and the more button opens a sheet for it. The list's data and actions come from
 * MyAddressesProvider, which also holds the address that the sheet is open for.
 */
import { AddressList } from '@/components/addresses/AddressList/AddressList';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { readingColumn } from '@/theme';
import { AddressConfirmSheet } from './AddressConfirmSheet';
import { MyAddressesProvider, useMyAddresses } from './MyAddressesProvider';

/** The address book of a shopper who is logged in. */
export const MyAddresses = () => (
  <MyAddressesProvider>
    <MyAddressesScreen />
  </MyAddressesProvider>
);

/**
 * Kept apart from MyAddresses, because a component can't read the context of a provider that it
 * renders itself.
 */
function MyAddressesScreen() {
  useRedirectToLogin();
  const { data, isFetched, onRetry, showAddNew, onAddNew, mainId, onChangeMainAddress, onOpenConfirmSheet } =
    useMyAddresses();

  return (
    <Screen noScroll noScrollContentPadding="t0" bgStatusBar="client.primary.backgroundColor">
      <Container flex={1} {...readingColumn} px="t2">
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
