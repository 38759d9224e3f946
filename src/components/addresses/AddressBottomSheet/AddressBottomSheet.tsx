/*
 * Connects the list of saved addresses to a bottom sheet. A press in the list and the event for a
 * created address both end in `choose`, which reports the address and closes the sheet. Adding one
 * leads to the form instead, and its result comes back through that event.
 */
import type { LocalAddress } from '@/client/local/LocalState';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnEvent } from '@/hooks/useOnEvent';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { AppEvents } from '@/utils/emitter';
import { AddressList } from '../AddressList/AddressList';
import { useSavedAddresses } from '../useSavedAddresses';

interface AddressBottomSheetProps {
  isOpen: boolean;
  onClose: () => void;
  onChange: (address: LocalAddress) => void;
  /**
   * Only the `id` is needed, to mark the address in the list. `null` and a missing value are
   * treated alike.
   */
  current?: Pick<LocalAddress, 'id'> | null;
  /** Also makes the chosen address the current one on this device. */
  saveOnCache?: boolean;
}

/** Lets the shopper choose a saved address. One that is created while it's mounted, open or not, counts as chosen. */
export function AddressBottomSheet({
  isOpen,
  onClose,
  onChange,
  current,
  saveOnCache = false,
}: AddressBottomSheetProps) {
  const { saveAddressCache } = useConsumer();
  const { navigate } = useNavigator();
  const { addresses, isFetched, showAddNew, onRetry } = useSavedAddresses();

  const choose = (address: LocalAddress) => {
    if (saveOnCache) saveAddressCache(address);
    onChange(address);
    onClose();
  };
  // The new address comes from another screen, after the sheet has closed, so no callback of the
  // list can deliver it. The parent should hide the sheet with `isOpen` and keep it mounted: once
  // unmounted, it could no longer choose the address.
  useOnEvent(AppEvents.onCreateAddress, choose);

  const addNew = () => {
    // The form gets `saveOnCache` too, so it knows whether the address is also meant to become the
    // current one.
    navigate('address_form', { saveOnCache, origin: 'addressSheet' });
    onClose();
  };

  return (
    <BottomSheetNew open={isOpen} onClose={onClose} title="screen.cart.select_address" containerPx="t2">
      <AddressList
        type="bottomSheet"
        halfScreenHeigth
        data={addresses}
        {...{ isFetched, showAddNew, onRetry }}
        currentAddressId={current?.id}
        onAddNew={addNew}
        onPress={choose}
        onPressRadioButton={choose}
      />
    </BottomSheetNew>
  );
}
