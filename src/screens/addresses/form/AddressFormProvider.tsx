import { useRef, useState, type ReactNode } from 'react';
import { CartDeliveryType } from '@/api/enums.generated';
import type { AddressFormStatus, SubmitAddressForm } from '@/components/addresses/AddressForm/AddressFormProvider';
import { isSamePlace, withPin, type AddressFormValues } from '@/components/addresses/AddressForm/values';
import { useGetCoords } from '@/components/addresses/useGetCoords';
import { useSavedAddresses } from '@/components/addresses/useSavedAddresses';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import type { LatLng } from '@/utils/geo';
import { requiredContext } from '@/utils/requiredContext';
import { useSaveAddress } from './useSaveAddress';

const [AddressFormContext, useAddressForm] = requiredContext<ReturnType<typeof useSubmission>>('AddressFormProvider');
export { useAddressForm };

/** Saves the address from the form, after the shopper has confirmed its pin if the company requires one. */
export function AddressFormProvider({ children }: { children: ReactNode }) {
  return <AddressFormContext value={useSubmission()}>{children}</AddressFormContext>;
}

function useSubmission() {
  const { params, navigate } = useNavigator<'address_form'>();
  const { isLoggedIn, addressData, handleChangeFavoriteDeliveryType } = useConsumer();
  const { showFailure } = useSnackBar();
  const { addresses, isFetched } = useSavedAddresses({
    skip: !params.id,
    fetchPolicy: 'cache-and-network',
    // When the session ends, the query is sent again without a login, and fails. The form keeps its address.
    onError: (error) => isLoggedIn && showFailure(error),
  });
  // The address that the shopper typed before logging in, which only needs saving. It's kept in state, because the end
  // of a session clears `addressData`, but mustn't empty the form.
  const [typedAddress] = useState(isLoggedIn && !params.id && !addressData?.id ? addressData : undefined);
  const currentAddress = typedAddress ?? addresses.find(({ id }) => id === params.id);

  const submitForm = useRef<SubmitAddressForm>(undefined);
  const geocodedValues = useRef<AddressFormValues>(undefined);
  const [status, setStatus] = useState<AddressFormStatus>();
  const [showNoStoresSheet, setShowNoStoresSheet] = useState(false);
  const { getLocation, isLocating, coordinates, showMap, onChangeShowMap } = useGetCoords();
  const { handleSaveAddress, createdValues } = useSaveAddress({
    editedId: currentAddress?.id,
    onNoStores: () => setShowNoStoresSheet(true),
  });
  const [save, isSaving] = useSingleRun(handleSaveAddress);

  const readForm = async () => submitForm.current?.().catch(() => undefined);
  const handleSubmit = async () => {
    const values = await readForm();
    if (!values) return;
    const created = createdValues(values);
    if (created || !status?.revalidateCoords) return save(created ?? values);
    geocodedValues.current = values;
    getLocation({ formData: values });
  };
  const handleConfirmCoords = async (pin: LatLng) => {
    onChangeShowMap(false);
    const values = await readForm();
    // The address may have been edited during the geocoding: then the pin belongs to the old one.
    if (values && geocodedValues.current && isSamePlace(values, geocodedValues.current)) save(withPin(values, pin));
    else void handleSubmit();
  };
  const onPickup = () => {
    setShowNoStoresSheet(false);
    handleChangeFavoriteDeliveryType(CartDeliveryType.PICK_UP);
    navigate('select_store');
  };

  return {
    currentAddress,
    isFetched,
    onFormReady: (submit: SubmitAddressForm) => {
      submitForm.current = submit;
    },
    onFormStatusChange: setStatus,
    formIsValid: Boolean(status?.isValid),
    onSubmit: handleSubmit,
    saving: isSaving || isLocating,
    coordinates,
    showAddressMap: showMap,
    setShowAddressMap: onChangeShowMap,
    handleConfirmCoords,
    showNoStoresSheet,
    onCloseNoStoresSheet: () => setShowNoStoresSheet(false),
    onPickup,
  };
}
