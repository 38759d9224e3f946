/*
 * Connects an address button to the sheet: a press on the button opens it, and the address chosen
 * there appears on the button.
 */
import { useState } from 'react';
import type { LocalAddress } from '@/client/local/LocalState';
import { ConsumerProvider } from '@/state/consumer/ConsumerProvider';
import { AddressButton } from '../AddressButton/AddressButton';
import { AddressBottomSheet } from './AddressBottomSheet';

/** Lists the addresses of the shopper who is logged in to the app in this tab. */
function AddressBottomSheetStory() {
  // The choice is kept in this state alone: without `saveOnCache` the sheet doesn't make it the
  // current address of the device.
  const [address, setAddress] = useState<LocalAddress>();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ConsumerProvider>
      <AddressButton address={address} placeholder="screen.cart.select_address" onPress={() => setIsOpen(true)} />
      <AddressBottomSheet isOpen={isOpen} current={address} onChange={setAddress} onClose={() => setIsOpen(false)} />
    </ConsumerProvider>
  );
}

export default { title: 'AddressBottomSheet', component: AddressBottomSheetStory };

export const Basic = {};
