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

const [AddressFormContext, useAddressForm] = requiredContext<ReturnType<typeof useSaving>>('AddressFormProvider');
export { useAddressForm };

/** Takes an address from the form by its pin, where the company wants one, to the back end. */
export function AddressFormProvider({ children }: { children: ReactNode }) {
  return <AddressFormContext value={useSaving()}>{children}</AddressFormContext>;
}

function useSaving() {
  const { params, navigate } = useNavigator<'address_form'>();
  const { isLoggedIn, addressData, handleChangeFavoriteDeliveryType } = useConsumer();
  const { tellFailure } = useSnackBar();
  const { addresses, isFetched } = useSavedAddresses({
    skip: !params.id,
    fetchPolicy: 'cache-and-network',
    // At the end of the session it's asked once more, in vain. The form keeps the address that it had.
    onError: (error) => isLoggedIn && tellFailure(error),
  });
  // Typed before the login, she only has to save it. The end of a session clears it, but not the form that began with it.
  const [typedAddress] = useState(isLoggedIn && !params.id && !addressData?.id ? addressData : undefined);
  const currentAddress = typedAddress ?? addresses.find(({ id }) => id === params.id);

  const submitForm = useRef<SubmitAddressForm>(undefined);
  const located = useRef<AddressFormValues>(undefined);
  const [status, setStatus] = useState<AddressFormStatus>();
  const [showNoStoresSheet, setShowNoStoresSheet] = useState(false);
  const { getLocation, isLocating, coordinates, showMap, onChangeShowMap } = useGetCoords();
  const { handleSaveAddress, asCreated } = useSaveAddress({
    editedId: currentAddress?.id,
    onNoStores: () => setShowNoStoresSheet(true),
  });
  const [save, isSaving] = useSingleRun(handleSaveAddress);

  const readForm = async () => submitForm.current?.().catch(() => undefined);
  const handleSubmit = async () => {
    const values = await readForm();
    if (!values) return;
    const created = asCreated(values);
    if (created || !status?.revalidateCoords) return save(created ?? values);
    located.current = values;
    getLocation({ formData: values });
  };
  const handleConfirmCoords = async (pin: LatLng) => {
    onChangeShowMap(false);
    const values = await readForm();
    // The address may have been corrected while the map was looked up: then the pin is another place's.
    if (values && located.current && isSamePlace(values, located.current)) save(withPin(values, pin));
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
