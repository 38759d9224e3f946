/*
 * Keeps the state of the address book and shares it through a context. The list comes from
 * useSavedAddresses; pendingMainId and deletingIds are laid over it, so a press shows its result
 * before the response, and clearing them brings back what the query holds. A deletion goes from
 * the open sheet through closeSheetThen to remove, which edits the cached list after a success.
 */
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

/** Returns the saved addresses and their actions. Changes show at once, and are undone if they fail. */
function useAddressBook() {
  const { navigate } = useNavigator();
  const { isLoggedIn, saveAddressCache } = useConsumer();
  const { showSnackbar, showFailure } = useSnackBar();
  const { addresses, refetch, isFetched, showAddNew, onRetry } = useSavedAddresses({
    fetchPolicy: 'cache-and-network',
    onError: showFailure,
  });
  const updateAddress = useUpdateAddress((message) => message || translate('errors.unexpected'));
  const [deleteAddress] = useDeleteConsumerAddressMutation({
    onError(error) {
      const isLast = exceptionName(error) === 'InvalidDeletionAddressError';
      showSnackbar(translate(isLast ? 'screen.my_addresses.delete_last_address' : 'errors.unexpected'), 'danger');
      void refetch();
    },
  });
  const [pendingMainId, setPendingMainId] = useState<string>();
  const [deletingIds, setDeletingIds] = useState<string[]>([]);
  const [currentAddress, setCurrentAddress] = useState<LocalAddress>();

  // The query sends its first request by itself.
  const hasFetched = useRef(false);
  // The first run while logged in only sets the flag, and later runs refetch. A run while logged
  // out resets it, so the next login counts as a first time again.
  useOnFocus(() => {
    if (hasFetched.current && isLoggedIn) void refetch();
    hasFetched.current = Boolean(isLoggedIn);
  }, [isLoggedIn]);

  const data = addresses.filter(({ id }) => !deletingIds.includes(id));
  // The pending choice wins, because the query still marks the old address as the main one until
  // the request is done.
  const mainId = pendingMainId ?? data.find(({ main }) => main)?.id;

  const onChangeMainAddress = async ({ id }: LocalAddress) => {
    if (id === mainId) return;
    setPendingMainId(id);
    if (await updateAddress({ id, main: true })) showSnackbar(translate('screen.my_addresses.main_success'), 'success');
    else void refetch();
    // Clears only its own choice: if A is pressed and then B before A's response, the end of A
    // leaves B pending.
    setPendingMainId((pending) => (pending === id ? undefined : pending));
  };

  const removeFromCache = (id: string) => {
    // Read now, not on press: another address may have become the main one since.
    const list = cacheAccess.readQuery(ADDRESSES_QUERY)?.address_list;
    const remaining = list?.addresses?.filter((address) => address.id !== id);
    // The other lists of addresses read the same cached record.
    if (list && remaining) cacheAccess.writeQuery(ADDRESSES_QUERY, { address_list: { ...list, addresses: remaining } });
    // If the deleted address was the current one, the main address replaces it, or else the first
    // that remains, or null if there is none.
    if (cacheAccess.readQuery(ADDRESS_QUERY)?.address?.id === id)
      saveAddressCache(remaining?.find(({ main }) => main) ?? remaining?.[0] ?? null);
  };

  // The ref changes at once, so a second press finds the id even before the next render;
  // deletingIds is a copy that redraws the list. With two deletions under way, each takes out just
  // its own id at the end.
  const deleting = useRef(new Set<string>());
  const remove = async ({ id }: LocalAddress) => {
    // A second request would fail and show an error.
    if (deleting.current.has(id)) return;
    deleting.current.add(id);
    setDeletingIds([...deleting.current]);
    // With onError set, a failed request resolves without data instead of throwing, so the lines
    // below still run and the address comes back into the list.
    if ((await deleteAddress({ variables: { addressId: id } })).data) {
      removeFromCache(id);
      showSnackbar(translate('screen.my_addresses.delete_success'), 'success');
    }
    deleting.current.delete(id);
    setDeletingIds([...deleting.current]);
  };

  const closeSheetThen = (action: (address: LocalAddress) => unknown) => {
    // Setting the state doesn't change currentAddress in this render, so the action still gets the
    // address whose sheet was open.
    setCurrentAddress(undefined);
    if (currentAddress) action(currentAddress);
  };

  // An address that is being deleted no longer counts for canDelete: with two addresses and one
  // deletion under way, data.length is 1 and the other can't be deleted.
  return {
    ...{ data, isFetched, onRetry, showAddNew, mainId, onChangeMainAddress },
    // With saveOnCache the new address also becomes the current one; editing doesn't ask for that.
    onAddNew: () => navigate('address_form', { saveOnCache: true, origin: 'configuration' }),
    /** The address whose sheet is open. */
    currentAddress,
    canDelete: data.length > 1 && currentAddress?.id !== mainId,
    onOpenConfirmSheet: setCurrentAddress,
    onCloseConfirmSheet: () => setCurrentAddress(undefined),
    onEditAddress: () => closeSheetThen(({ id }) => navigate('address_form', { id, origin: 'configuration' })),
    onDeleteAddress: () => closeSheetThen(remove),
  };
}
