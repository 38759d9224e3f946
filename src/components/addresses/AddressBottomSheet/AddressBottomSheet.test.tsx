/*
 * Follows a new address from the sheet through the form and back to the list. The host keeps the
 * chosen address in its own state, as a screen would, so the test can tell that choice from the
 * current address on the device.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import type { LocalAddress } from '@/client/local/LocalState';
import { press, renderInScreen } from '@/testing/app';
import { currentAddress, homeAddress, typeAddress } from '@/testing/places';
import { AddressButton } from '../AddressButton/AddressButton';
import { AddressBottomSheet } from './AddressBottomSheet';

function Host() {
  const [address, setAddress] = useState<LocalAddress>();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <AddressButton address={address} onPress={() => setIsOpen(true)} />
      <AddressBottomSheet isOpen={isOpen} current={address} onChange={setAddress} onClose={() => setIsOpen(false)} />
    </>
  );
}

test('an address that is created from the sheet is chosen and listed; the current one stays', async () => {
  await renderInScreen(<Host />, { as: 'ana@example.com', local: { address: homeAddress } });
  await press('Escolher endereço');
  // The host has chosen nothing yet, so `current` is undefined, but one address is expected to be
  // checked all the same.
  expect(await screen.findByRole('radio', { name: /Jequitibás/ })).toBeChecked();
  await press(/Cadastrar um novo endereço/);
  await typeAddress('13570010', '12');
  await press('Salvar o endereço');

  // The address in the button's name proves that `onChange` was called. The sheet was closed on
  // the way to the form, so it has to be opened again.
  await press('Escolher endereço: Rua das Palmeiras, 12, Centro');
  await waitFor(() => expect(screen.getByRole('radio', { name: /Palmeiras/ })).toBeChecked());
  // The host doesn't set `saveOnCache`, so the new address may change its state but not the
  // device's current address.
  expect(currentAddress()?.id).toBe(homeAddress.id);
});
