import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useAddressMutation, useGetAllStoresLazyQuery } from '@/api';
import type { LocalAddress } from '@/client/local/LocalState';
import { isSameAddress, pinOf, type AddressFormValues } from '@/components/addresses/AddressForm/values';
import { saveErrorMessage, useUpdateAddress } from '@/components/addresses/useUpdateAddress';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { AppEvents, Emitter } from '@/utils/emitter';
import { addressPayload, parseAddress } from './addressRecords';

interface Options {
  /** Undefined for a new address. */
  editedId?: string;
  /** Called if no store serves the address. */
  onNoStores: () => void;
}

/** Saves the address, then goes back to the screen that needed it, or on to the stores that serve it. */
export function useSaveAddress({ editedId, onNoStores }: Options) {
  const { params, navigate, back } = useNavigator<'address_form'>();
  const navigation = useNavigation();
  const { isLoggedIn, saveAddressCache } = useConsumer();
  const { showSnackbar, showFailure } = useSnackBar();
  const [createAddress] = useAddressMutation();
  const updateAddress = useUpdateAddress();
  const [fetchStores] = useGetAllStoresLazyQuery();
  // The form stays filled in after saving, and a second press must not create its address again.
  const created = useRef<{ values: AddressFormValues; address: LocalAddress }>(undefined);
  const findCreated = (values: AddressFormValues) =>
    created.current && isSameAddress(created.current.values, values) ? created.current : undefined;

  const create = async (values: AddressFormValues) => {
    const variables = { data: { ...addressPayload(values), id: null } };
    const { data } = await createAddress({
      variables,
      onError: (error) => showSnackbar(saveErrorMessage(error), 'danger'),
    });
    const address = data?.createConsumerAddress?.addresses?.at(-1);
    if (!address) return undefined;
    created.current = { values, address };
    Emitter.emit(AppEvents.onCreateAddress, address);
    return address;
  };

  /** Resolves with undefined after a failure. */
  const createOrUpdateAddress = async (values: AddressFormValues): Promise<LocalAddress | undefined> => {
    if (!isLoggedIn) return parseAddress(values);
    if (!editedId) return findCreated(values)?.address ?? create(values);
    const isUpdated = await updateAddress({ ...addressPayload(values), id: editedId });
    return isUpdated ? parseAddress({ ...values, id: editedId }) : undefined;
  };

  const searchStores = async (values: AddressFormValues) => {
    const { postalCode, latitude = 0, longitude = 0 } = values;
    const { data, error } = await fetchStores({ variables: { coordinates: pinOf(values), postalCode, pickup: null } });
    if (!navigation.isFocused()) return;
    if (error) showFailure(error);
    else if (data?.stores?.length) navigate('select_store', { type: 'postalCode', postalCode, latitude, longitude });
    else onNoStores();
  };

  const handleSaveAddress = async (values: AddressFormValues) => {
    const address = await createOrUpdateAddress(values);
    // The shopper may have left the screen during the request.
    if (address && navigation.isFocused()) {
      if (params.origin === 'addressSheet' || params.origin === 'configuration') back();
      else await searchStores(values);
    }
    if (address && params.saveOnCache) saveAddressCache(address);
  };

  return {
    handleSaveAddress,
    /** Returns the values that this address was created from, with their pin; undefined if it's yet to be created. */
    createdValues: (values: AddressFormValues) => findCreated(values)?.values,
  };
}
