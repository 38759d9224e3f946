import { ADDRESSES_QUERY, useAddressLazyQuery, useUpdateConsumerAddressMutation } from '@/api';
import type { ConsumerAddressUpdateInput } from '@/api/types.generated';
import { cacheAccess } from '@/client/cache';
import { outcomeOf, serverMessage, unexpectedText } from '@/client/errors';
import { now } from '@/client/links/ageLink';
import { ADDRESS_QUERY } from '@/client/local/documents';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { afterChange } from './afterChange';
import { ownRequest } from './useSavedAddresses';

const saveError = () => translate('screen.address_form.save_error');

/** What to tell of an address that couldn't be saved. */
export const saveFailure = (error: unknown) =>
  serverMessage(error) ?? unexpectedText(error, 'screen.address_form.save_error');

/** Also the addresses that stay as they are know of the change: an older answer may still call one of them the main one. */
function changeCachedList(change: ConsumerAddressUpdateInput, madeAt: number) {
  const list = cacheAccess.readQuery(ADDRESSES_QUERY)?.address_list;
  const addresses = list?.addresses?.map((address) => afterChange(address, change));
  if (list && addresses) cacheAccess.writeQuery(ADDRESSES_QUERY, { address_list: { ...list, addresses } }, madeAt);
}

/**
 * Changes a saved address and tells the shopper if that fails; `tellRefusal` words a refusal from the answer's message.
 * The answer has no address, so the list is asked again and the current address renewed from it.
 * Where that fails, both take the change as it was sent.
 */
export function useUpdateAddress(tellRefusal: (message?: string | null) => string = saveError) {
  // Of two quick changes, the later one has the last word.
  const [update] = useUpdateConsumerAddressMutation({ context: { serialKey: 'addresses' } });
  const [askAddresses] = useAddressLazyQuery({ context: ownRequest });
  const { showSnackbar } = useSnackBar();

  return async (change: ConsumerAddressUpdateInput): Promise<boolean> => {
    const { data } = await update({
      variables: { data: change },
      onError: (error) =>
        showSnackbar(outcomeOf(error) === 'refused' ? tellRefusal(serverMessage(error)) : saveFailure(error), 'danger'),
    });
    if (!data) return false;

    const madeAt = now();
    const answer = await askAddresses();
    // Empty, because a later change has asked for the list as well: its answer serves both.
    if (!answer.data && !answer.error) return true;
    const addresses = answer.data?.address_list?.addresses;
    if (!addresses) changeCachedList(change, madeAt);
    const current = cacheAccess.readQuery(ADDRESS_QUERY)?.address;
    const renewed = addresses
      ? addresses.find(({ id }) => id === current?.id)
      : current && afterChange(current, change);
    if (renewed) cacheAccess.writeQuery(ADDRESS_QUERY, { address: renewed }, madeAt);
    return true;
  };
}
