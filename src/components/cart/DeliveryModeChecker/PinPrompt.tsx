/*
 * Obtains a pin for an address that has none. A new address id starts geocoding, and a point
 * that's found opens the map around it; if none is found, nothing appears. Confirming saves the
 * pin, reports it to the parent and closes the map, in that order.
 */
import { useEffect, useEffectEvent } from 'react';
import type { LocalAddress } from '@/client/local/LocalState';
import { AddressPinMapView } from '@/components/addresses/PinMap/AddressPinMapView';
import { useGetCoords } from '@/components/addresses/useGetCoords';
import { useSaveAddressPin } from '@/components/addresses/useSaveAddressPin';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import type { Point } from '@/utils/distanceInMetres';
import { toLatLng, toPoint } from '@/utils/geo';

/** Opens the map for each new `address`: the store needs its pin to say whether it delivers there. */
export function PinPrompt({ address, onPinned }: { address?: LocalAddress | null; onPinned: () => void }) {
  const { addressData } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const { locateAddress, coordinates, showMap, onChangeShowMap } = useGetCoords({ isQuiet: true });
  const savePin = useSaveAddressPin();

  // Reads the latest address without making it a dependency: a new object with the same id doesn't
  // geocode again or move the map.
  const locate = useEffectEvent(() => address && locateAddress(address));
  useEffect(() => void locate(), [address?.id]);

  const confirm = async (point: Point) => {
    // If saving fails, the map stays open for another attempt. The id comes from the current
    // address, as the prop may be null by now.
    if (!addressData || !(await savePin(addressData.id, toLatLng(point)))) return;
    onPinned();
    onChangeShowMap(false);
  };
  // Runs when the shopper dismisses the map; a successful confirmation hides it directly and so
  // shows no warning.
  const close = () => {
    onChangeShowMap(false);
    showSnackbar(translate('screen.cart.location_not_confirmed'), 'danger');
  };
  return <AddressPinMapView coords={toPoint(coordinates)} isOpen={showMap} onClose={close} onConfirm={confirm} />;
}
