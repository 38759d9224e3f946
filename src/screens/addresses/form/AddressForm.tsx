/*
 * Puts together the screen that adds or edits an address: the form, the save button, the map for
 * the pin and the sheet for an address without stores. They share the state of
 * AddressFormProvider. The save button sits outside the form, so the form hands its submit
 * function up through onFormReady and its validity through onFormStatusChange. Pressing the button
 * either saves at once or starts the geocoding for the map, where confirming the pin leads on to
 * saving.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { AddressForm as Form } from '@/components/addresses/AddressForm/AddressForm';
import { AddressFormPlaceholder } from '@/components/addresses/AddressForm/AddressFormScreen';
import { MapView } from '@/components/addresses/PinMap/MapView';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { Button } from '@/components/Button/Button';
import { Screen } from '@/components/Screen/Screen';
import { useNavigator } from '@/hooks/useNavigator';
import { useResetKey } from '@/hooks/useResetKey';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { AddressFormProvider, useAddressForm } from './AddressFormProvider';
import { NoStoresSheet } from './NoStoresSheet';

/** Adds an address, or edits a saved one. */
export const AddressForm = () => (
  <AddressFormProvider key={useResetKey()}>
    <AddressFormScreen />
  </AddressFormProvider>
);

function AddressFormScreen() {
  const { params, back } = useNavigator<'address_form'>();
  const { favoriteStore, favoriteUnit } = useConsumer();
  const form = useAddressForm();
  const closeMap = () => form.setShowAddressMap(false);

  const isFromSettings = params.origin === 'configuration';
  useSettingsHeader(isFromSettings);
  useGoBack(
    () => {
      // Going back first closes what lies on top, the sheet before the map, and leaves the screen
      // only if neither is open.
      if (form.showNoStoresSheet) form.onCloseNoStoresSheet();
      else if (form.showAddressMap) closeMap();
      else back();
    },
    { backButtonColor: isFromSettings ? 'client.primary.color' : 'black' },
  );

  // The form is mounted only once isFetched is true, so that an address to edit is there to fill
  // it.
  return (
    <Screen
      backgroundColor={favoriteStore || favoriteUnit ? 'backgroundDefault' : 'white'}
      bgStatusBar={isFromSettings ? 'client.primary.backgroundColor' : 'white'}
      extraScroll={80}
    >
      {form.isFetched ? (
        <Form
          show
          currentAddress={form.currentAddress}
          onSubmit={form.onFormReady}
          onFormStatusChange={form.onFormStatusChange}
        />
      ) : (
        <AddressFormPlaceholder />
      )}
      <Button testID="save" loading={form.saving} disabled={!form.formIsValid} onPress={form.onSubmit}>
        screen.address_form.save
      </Button>
      <MapView
        coords={form.coordinates}
        isOpen={form.showAddressMap}
        onClose={closeMap}
        onConfirm={form.handleConfirmCoords}
      />
      <NoStoresSheet />
    </Screen>
  );
}

/** Gives the form the header of the settings if it was opened from there. */
function useSettingsHeader(isFromSettings: boolean) {
  const navigation = useNavigation();
  const { colors, fonts } = useTheme();
  const { backgroundColor, color } = colors.client.primary;
  // A layout effect runs before the screen is painted, so the shopper doesn't see another header
  // first.
  useLayoutEffect(() => {
    // Opened from elsewhere, the screen keeps the header options it already has.
    if (!isFromSettings) return;
    navigation.setOptions({
      title: translate('screen.address_form.edit_title'),
      headerStyle: { backgroundColor },
      headerTitleStyle: { color, fontFamily: fonts.text.family, fontSize: fonts.text.sizes.lg, fontWeight: '600' },
    });
  }, [navigation, isFromSettings, backgroundColor, color, fonts]);
}
