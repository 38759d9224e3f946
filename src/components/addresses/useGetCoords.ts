import { useState } from 'react';
import { Platform } from 'react-native';
import { Providers, useGeoCodeMutation } from '@/api';
import type { AppGeocodeInput } from '@/api/types.generated';
import type { LocalAddress } from '@/client/local/LocalState';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';
import { coordinatesOrNull, type LatLng } from '@/utils/geo';
import type { AddressFormValues } from './AddressForm/values';

// A company restricts its Google API keys: one works in browsers, the other on phones.
const googleKeyField = Platform.OS === 'web' ? 'googleApiKeyWeb' : 'googleApiKey';
const country = 'Brasil';

type Location = Pick<
  AddressFormValues,
  'street' | 'number' | 'neighborhood' | 'cityName' | 'federativeUnit' | 'postalCode'
>;

const parseLocation = ({ street, number, neighborhood, cityName, federativeUnit, postalCode }: Location) => ({
  street,
  number,
  neighborhood,
  city: cityName,
  state: federativeUnit,
  postalCode,
  country,
});

/**
 * Geocodes an address. Holds the resulting point, and whether the pin map should be open. Tells the shopper about a
 * failure, unless it `isQuiet`.
 */
export function useGetCoords({ isQuiet = false } = {}) {
  const { company } = useApp();
  const { showSnackbar } = useSnackBar();
  const [geocode, { loading }] = useGeoCodeMutation();
  const [coordinates, onChangeCoords] = useState<LatLng>({ lat: 0, lng: 0 });
  const [showMap, onChangeShowMap] = useState(false);

  const locate = async (appGeocodeInput: AppGeocodeInput) => {
    const { data, error } = await geocode({ variables: { appGeocodeInput }, onError: () => {} });
    if (!data && !error) return false;
    const address = data?.appGeocode?.address;
    const point = coordinatesOrNull({ lat: Number(address?.lat), lng: Number(address?.lng) });
    if (!point && !isQuiet) showSnackbar(translate('screen.address_form.not_found'), 'danger');
    if (!point) return false;
    onChangeCoords(point);
    onChangeShowMap(true);
    return true;
  };

  return {
    /** Geocodes the values of the address form. Resolves with whether the address was found. */
    getLocation: ({ formData }: { formData: Location }) =>
      locate({
        address: parseLocation(formData),
        options: {
          providers: [Providers.GoogleMapsProvider, Providers.HereMapsProvider],
          secretKeys: { googleKey: company?.[googleKeyField] ?? '' },
        },
      }),
    /** Geocodes an address that was saved without a pin. */
    locateAddress: ({ street, number, neighborhood, city, postalCode }: Partial<LocalAddress>) =>
      void locate({
        address: {
          street,
          number: number ?? '',
          neighborhood,
          city: city?.name ?? '',
          state: city?.state?.federativeUnit ?? '',
          postalCode,
          country,
        },
      }),
    isLocating: loading,
    coordinates,
    onChangeCoords,
    showMap,
    onChangeShowMap,
    useGoogleMaps: Boolean(company?.useGooglePlaces),
  };
}
