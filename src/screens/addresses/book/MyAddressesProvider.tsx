import { useRef, useState, type ReactNode } from 'react';
import { ADDRESSES_QUERY, useDeleteConsumerAddressMutation } from '@/api';
import { cacheAccess } from '@/client/cache';
import { exceptionName } from '@/client/errors';
import { ADDRESS_QUERY } from '@/client/local/documents';
import type { LocalAddress } from '@/client/local/LocalState';
import { useSavedAddresses } from '@/components/addresses/useSavedAddresses';
import { useUpdateAddress } from '@/components/addresses/useUpdateAddress';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

const [MyAddressesContext, useMyAddresses] = requiredContext<ReturnType<typeof useAddressBook>>('MyAddressesProvider');
export { useMyAddresses };

export function MyAddressesProvider({ children }: { children: ReactNode }) {
  return <MyAddressesContext value={useAddressBook()}>{children}</MyAddressesContext>;
}

/** The saved addresses, which show a change at once and go back to what the back end has if it's refused. */
function useAddressBook() {
  const { navigate } = useNavigator();
  const { isLoggedIn, saveAddressCache } = useConsumer();
  const { showSnackbar, tellFailure } = useSnackBar();
  const { addresses, refetch, isFetched, showAddNew, onRetry } = useSavedAddresses({
    fetchPolicy: 'cache-and-network',
    onError: tellFailure,
  });
  const updateAddress = useUpdateAddress((message) => message || translate('errors.unexpected'));
  const [deleteAddress] = useDeleteConsumerAddressMutation({
    onError(error) {
      const isLast = exceptionName(error) === 'InvalidDeletionAddressError';
      showSnackbar(translate(isLast ? 'screen.my_addresses.delete_last_address' : 'errors.unexpected'), 'danger');
      void refetch();
    },
  });
  const [wantedMainId, setWantedMainId] = useState<string>();
  const [leavingIds, setLeavingIds] = useState<string[]>([]);
  const [currentAddress, setCurrentAddress] = useState<LocalAddress>();

  // The query asks by itself when it starts.
  const hasAsked = useRef(false);
  useOnFocus(() => {
    if (hasAsked.current && isLoggedIn) void refetch();
    hasAsked.current = Boolean(isLoggedIn);
  }, [isLoggedIn]);

  const data = addresses.filter(({ id }) => !leavingIds.includes(id));
  const mainId = wantedMainId ?? data.find(({ main }) => main)?.id;

  const onChangeMainAddress = async ({ id }: LocalAddress) => {
    if (id === mainId) return;
    setWantedMainId(id);
    if (await updateAddress({ id, main: true })) showSnackbar(translate('screen.my_addresses.main_success'), 'success');
    else void refetch();
    setWantedMainId((wanted) => (wanted === id ? undefined : wanted));
  };

  const forget = (id: string) => {
    // As it is by now: another address may have become the main one since the press.
    const list = cacheAccess.readQuery(ADDRESSES_QUERY)?.address_list;
    const left = list?.addresses?.filter((address) => address.id !== id);
    // The other lists of addresses read the same record.
    if (list && left) cacheAccess.writeQuery(ADDRESSES_QUERY, { address_list: { ...list, addresses: left } });
    if (cacheAccess.readQuery(ADDRESS_QUERY)?.address?.id === id)
      saveAddressCache(left?.find(({ main }) => main) ?? left?.[0] ?? null);
  };

  const deleting = useRef(new Set<string>());
  const remove = async ({ id }: LocalAddress) => {
    // A second request would fail, and say so.
    if (deleting.current.has(id)) return;
    deleting.current.add(id);
    setLeavingIds([...deleting.current]);
    if ((await deleteAddress({ variables: { addressId: id } })).data) {
      forget(id);
      showSnackbar(translate('screen.my_addresses.delete_success'), 'success');
    }
    deleting.current.delete(id);
    setLeavingIds([...deleting.current]);
  };

  const closeSheetAnd = (action: (address: LocalAddress) => unknown) => {
    setCurrentAddress(undefined);
    if (currentAddress) action(currentAddress);
  };

  return {
    ...{ data, isFetched, onRetry, showAddNew, mainId, onChangeMainAddress },
    onAddNew: () => navigate('address_form', { saveOnCache: true, origin: 'configuration' }),
    /** The one whose sheet is open. */
    currentAddress,
    canDelete: data.length > 1 && currentAddress?.id !== mainId,
    onOpenConfirmSheet: setCurrentAddress,
    onCloseConfirmSheet: () => setCurrentAddress(undefined),
    onEditAddress: () => closeSheetAnd(({ id }) => navigate('address_form', { id, origin: 'configuration' })),
    onDeleteAddress: () => closeSheetAnd(remove),
  };
}
