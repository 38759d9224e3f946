/*
 * Lists the saved addresses, writes the picked one to a shared reactive variable and goes back. If
 * the company filters by location and the address has no coordinates, picking takes a detour: the
 * address is located, the shopper confirms the pin on the map, and the pin is saved before the
 * address is stored. Adding an address leads through the form instead, and a changed selection on
 * return closes this screen. Two refs connect these steps: one holds the address that waits for
 * its pin, the other the selection from before the form opened.
 */
import { useRef } from 'react';
import type { LocalAddress } from '@/client/local/LocalState';
import { temporaryAddressDataReactiveVar } from '@/client/local/persistedVariables';
import { streetLine, typeName } from '@/components/addresses/addressText';
import { AddressPinMapView } from '@/components/addresses/PinMap/AddressPinMapView';
import { useGetCoords } from '@/components/addresses/useGetCoords';
import { useSaveAddressPin } from '@/components/addresses/useSaveAddressPin';
import { useSavedAddresses } from '@/components/addresses/useSavedAddresses';
import { Button } from '@/components/Button/Button';
import { ButtonBox } from '@/components/ButtonBox/ButtonBox';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { ModalScreen } from '@/components/ModalScreen/ModalScreen';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { RoundedIcon } from '@/components/RoundedIcon/RoundedIcon';
import { ShimmerList } from '@/components/ShimmerList/ShimmerList';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useReactiveState } from '@/hooks/useReactiveState';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { readingColumn } from '@/theme';
import { translate } from '@/translations';
import type { Point } from '@/utils/distanceInMetres';
import { hasCoordinates, toLatLng, toPoint } from '@/utils/geo';
import { getAddressIcon } from '@/utils/getAddressIcon';

/**
 * Picks the address for which the delivery mode screen looks for stores. It only becomes the current one when that
 * screen is saved.
 */
export function SelectAddressScreen() {
  useModalHeader();
  const { navigate, back } = useNavigator();
  const { company } = useApp();
  const { addressData } = useConsumer();
  const [temporaryAddress, setTemporaryAddress] = useReactiveState(temporaryAddressDataReactiveVar);
  const { addresses, isFetched, showAddNew, onRetry } = useSavedAddresses();
  const { locateAddress, isLocating, coordinates, showMap, onChangeShowMap } = useGetCoords();
  const savePin = useSaveAddressPin();
  const waitingForPin = useRef<LocalAddress>(undefined);
  // The temporary address takes precedence over the current one, as it does in
  // `DeliveryModeProvider`, so both screens agree on what is selected.
  const selectedId = (temporaryAddress ?? addressData)?.id;

  // The address form returns here and then makes a new address the current one: at that moment, this screen closes too.
  const beforeAdding = useRef<{ id?: string }>(undefined);
  // A cancelled form leaves the id unchanged, so the list stays open. The wrapper object keeps two
  // cases apart: `undefined` means the form wasn't opened from here, `{ id: undefined }` that it
  // was opened while nothing was selected.
  useOnFocus(() => {
    if (beforeAdding.current && beforeAdding.current.id !== selectedId) back();
  }, [selectedId]);
  const addNew = () => {
    beforeAdding.current = { id: selectedId };
    navigate('address_form_modal', { saveOnCache: true, origin: 'addressSheet' });
  };

  const selectAndClose = (address: LocalAddress) => {
    // Cleared first, because storing the address changes `selectedId`. The focus callback would
    // otherwise see a difference and call `back` a second time.
    beforeAdding.current = undefined;
    setTemporaryAddress(address);
    back();
  };
  const pick = (address: LocalAddress) => {
    // While a lookup runs, another press must not replace `waitingForPin`, or the coordinates
    // found for one address could be saved to another.
    if (isLocating) return;
    if (!company?.filterByGeoLocalization || hasCoordinates(address.coordinates)) return selectAndClose(address);
    waitingForPin.current = address;
    locateAddress(address);
  };
  const confirmPin = async (point: Point) => {
    const address = waitingForPin.current;
    const pin = toLatLng(point);
    // A failed save ends here with the map still open, so the shopper can confirm again. The ref
    // is compared once more after the wait because closing the map clears it: the address must
    // then not be selected, even though its pin has been saved.
    if (!address || !(await savePin(address.id, pin)) || waitingForPin.current !== address) return;
    onChangeShowMap(false);
    // With its pin, because this copy replaces the cached address when the delivery mode is saved.
    selectAndClose({ ...address, coordinates: pin });
  };
  // Clearing the ref also cancels a confirmation that is still being saved, since the comparison
  // in `confirmPin` then fails.
  const closeMap = () => {
    waitingForPin.current = undefined;
    onChangeShowMap(false);
  };

  return (
    <ModalScreen>
      <List
        items={addresses}
        keyExtractor={({ id }) => id}
        renderItem={(address) => (
          <ButtonBox
            leftIcon={getAddressIcon(address.type)}
            title={streetLine(address)}
            textAfter={typeName(address)}
            showArrow={false}
            borderColor={address.id === selectedId ? 'client.primary.backgroundColor' : undefined}
            onPress={() => pick(address)}
          />
        )}
        loading={!isFetched}
        placeholder={<ShimmerList />}
        empty={
          <Text fontSize="md" color="gray.600" textAlign="center" mt="t8">
            component.stores_list.no_address.subtitle
          </Text>
        }
        failure={onRetry && <TryAgain onPress={onRetry} />}
        showsVerticalScrollIndicator={false}
        py="t4"
        gap="t2"
      />
      {isFetched && !onRetry && showAddNew && (
        <Button
          variant="cancel"
          {...readingColumn}
          px="t2"
          accessibilityLabel={translate('screen.cart.add_new_address')}
          onPress={addNew}
        >
          <Container flexDirection="row" alignItems="center" gap="t2">
            <RoundedIcon name="plus" containerSize={24} iconSize="xs" />
            <Text fontWeight="500" flexShrink={1}>
              screen.cart.add_new_address
            </Text>
          </Container>
        </Button>
      )}
      <AddressPinMapView coords={toPoint(coordinates)} isOpen={showMap} onClose={closeMap} onConfirm={confirmPin} />
    </ModalScreen>
  );
}
