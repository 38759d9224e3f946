import { useState } from 'react';
import type { LocalAddress } from '@/client/local/LocalState';
import { AddressList } from '@/components/addresses/AddressList/AddressList';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { useNavigator } from '@/hooks/useNavigator';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { AddressConfirmSheet } from './AddressConfirmSheet';
import { useAddressBook } from './useAddressBook';

/** The address book of a shopper who is logged in. */
export function MyAddresses() {
  useRedirectToLogin();
  const { navigate } = useNavigator();
  const { list, canDelete, makeMain, remove } = useAddressBook();
  const [managed, setManaged] = useState<LocalAddress>();

  return (
    <Screen noScroll noScrollContentPadding="t0" bgStatusBar="client.primary.backgroundColor">
      <Container flex={1} width="100%" maxWidth={580} alignSelf="center" px="t2" pt="t5">
        <AddressList
          {...list}
          type="list"
          onAddNew={() => navigate('address_form', { saveOnCache: true, origin: 'configuration' })}
          onPress={makeMain}
          onPressRadioButton={makeMain}
          onPressMoreButton={setManaged}
        />
      </Container>
      <AddressConfirmSheet
        address={managed}
        canDelete={managed !== undefined && canDelete(managed)}
        onClose={() => setManaged(undefined)}
        onDelete={remove}
        onEdit={({ id }) => navigate('address_form', { id, origin: 'configuration' })}
      />
    </Screen>
  );
}
