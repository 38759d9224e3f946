import { ADDRESSES_QUERY, useAddressLazyQuery, useUpdateConsumerAddressMutation } from '@/api';
import type { ConsumerAddressUpdateInput } from '@/api/types.generated';
import { cacheAccess } from '@/client/cache';
import { outcomeOf, serverMessage, unexpectedText } from '@/client/errors';
import { logicalTime } from '@/client/links/requestOrderLink';
import { ADDRESS_QUERY } from '@/client/local/documents';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { applyChange } from './applyChange';
import { noDeduplication } from './useSavedAddresses';

const defaultRefusalText = () => translate('screen.address_form.save_error');

/** Returns the message for an address that couldn't be saved. */
export const saveErrorMessage = (error: unknown) =>
  serverMessage(error) ?? unexpectedText(error, 'screen.address_form.save_error');

/** Writes the unchanged addresses too: an older response may still call one of them the main one. */
function changeCachedList(change: ConsumerAddressUpdateInput, requestedAt: number) {
  const list = cacheAccess.readQuery(ADDRESSES_QUERY)?.address_list;
  const addresses = list?.addresses?.map((address) => applyChange(address, change));
  if (list && addresses) cacheAccess.writeQuery(ADDRESSES_QUERY, { address_list: { ...list, addresses } }, requestedAt);
}

/**
 * Changes a saved address and tells the shopper if that fails; `refusalText` turns the message of a refusal into the
 * text to show. The response has no address, so the list is refetched and the current address updated from it. If the
 * refetch fails, the change is applied to both as it was sent.
 */
export function useUpdateAddress(refusalText: (message?: string | null) => string = defaultRefusalText) {
  // Of two quick changes, the later one wins.
  const [update] = useUpdateConsumerAddressMutation({ context: { serialKey: 'addresses' } });
  const [fetchAddresses] = useAddressLazyQuery({ context: noDeduplication });
  const { showSnackbar } = useSnackBar();

  return async (change: ConsumerAddressUpdateInput): Promise<boolean> => {
    const { data } = await update({
      variables: { data: change },
      onError: (error) =>
        showSnackbar(
          outcomeOf(error) === 'refused' ? refusalText(serverMessage(error)) : saveErrorMessage(error),
          'danger',
        ),
    });
    if (!data) return false;

    const requestedAt = logicalTime();
    const result = await fetchAddresses();
    // The result is empty if a later change has refetched the list too: its response serves both.
    if (!result.data && !result.error) return true;
    const addresses = result.data?.address_list?.addresses;
    if (!addresses) changeCachedList(change, requestedAt);
    const current = cacheAccess.readQuery(ADDRESS_QUERY)?.address;
    const updated = addresses
      ? addresses.find(({ id }) => id === current?.id)
      : current && applyChange(current, change);
    if (updated) cacheAccess.writeQuery(ADDRESS_QUERY, { address: updated }, requestedAt);
    return true;
  };
}
