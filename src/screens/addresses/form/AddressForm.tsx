import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { AddressForm as Form } from '@/components/addresses/AddressForm/AddressForm';
import type { AddressFormStatus, SubmitAddressForm } from '@/components/addresses/AddressForm/AddressFormProvider';
import { AddressFormPlaceholder } from '@/components/addresses/AddressForm/AddressFormScreen';
import { withPin, type AddressFormValues } from '@/components/addresses/AddressForm/values';
import { MapView } from '@/components/addresses/PinMap/MapView';
import { useGetCoords } from '@/components/addresses/useGetCoords';
import { useSavedAddresses } from '@/components/addresses/useSavedAddresses';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { Button } from '@/components/Button/Button';
import { Screen } from '@/components/Screen/Screen';
import { useNavigator } from '@/hooks/useNavigator';
import { useTellFailure } from '@/hooks/useTellFailure';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import type { LatLng } from '@/utils/geo';
import { NoStoresSheet } from './NoStoresSheet';
import { useSaveAddress } from './useSaveAddress';

/** Where an address is added or edited. */
export function AddressForm() {
  const { params, back } = useNavigator<'address_form'>();
  const { favoriteStore, favoriteUnit } = useConsumer();
  const tellFailure = useTellFailure();
  const { addresses, isFetched } = useSavedAddresses({
    skip: !params.id,
    fetchPolicy: 'cache-and-network',
    onError: tellFailure,
  });
  const currentAddress = addresses.find(({ id }) => id === params.id);

  const submitForm = useRef<SubmitAddressForm>(undefined);
  const waitingForPin = useRef<AddressFormValues>(undefined);
  const [status, setStatus] = useState<AddressFormStatus>();
  const [showNoStoresSheet, setShowNoStoresSheet] = useState(false);
  const { getLocation, isLocating, coordinates, showMap, onChangeShowMap } = useGetCoords();
  const { save, saving, asCreated } = useSaveAddress({
    editedId: currentAddress?.id,
    onNoStores: () => setShowNoStoresSheet(true),
  });

  const submit = async () => {
    const values = await submitForm.current?.().catch(() => undefined);
    if (!values) return;
    const created = asCreated(values);
    if (created || !status?.revalidateCoords) return save(created ?? values);
    waitingForPin.current = values;
    getLocation({ formData: values });
  };
  const confirmPin = (pin: LatLng) => {
    onChangeShowMap(false);
    if (waitingForPin.current) void save(withPin(waitingForPin.current, pin));
  };

  const isOfSettings = params.origin === 'configuration';
  useSettingsHeader(isOfSettings);
  useGoBack(
    () => {
      if (showNoStoresSheet) setShowNoStoresSheet(false);
      else if (showMap) onChangeShowMap(false);
      else back();
    },
    { backButtonColor: isOfSettings ? 'client.primary.color' : 'black' },
  );

  return (
    <Screen
      backgroundColor={favoriteStore || favoriteUnit ? 'backgroundDefault' : 'white'}
      bgStatusBar={isOfSettings ? 'client.primary.backgroundColor' : 'white'}
      extraScroll={80}
    >
      {isFetched ? (
        <Form
          show
          currentAddress={currentAddress}
          onSubmit={(given) => {
            submitForm.current = given;
          }}
          onFormStatusChange={setStatus}
        />
      ) : (
        <AddressFormPlaceholder />
      )}
      <Button testID="save" loading={saving || isLocating} disabled={!status?.isValid} onPress={submit}>
        screen.address_form.save
      </Button>
      <MapView coords={coordinates} isOpen={showMap} onClose={() => onChangeShowMap(false)} onConfirm={confirmPin} />
      <NoStoresSheet isOpen={showNoStoresSheet} onClose={() => setShowNoStoresSheet(false)} />
    </Screen>
  );
}

/** Opened from the settings it looks like one of them. */
function useSettingsHeader(isWanted: boolean) {
  const navigation = useNavigation();
  const { colors, fonts } = useTheme();
  const { backgroundColor, color } = colors.client.primary;
  useLayoutEffect(() => {
    if (!isWanted) return;
    navigation.setOptions({
      title: translate('screen.address_form.edit_title'),
      headerStyle: { backgroundColor },
      headerTitleStyle: { color, fontFamily: fonts.text.family, fontSize: fonts.text.sizes.lg, fontWeight: '600' },
    });
  }, [navigation, isWanted, backgroundColor, color, fonts]);
}
