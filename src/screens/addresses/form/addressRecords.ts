import type { ConsumerAddressInput } from '@/api/types.generated';
import type { LocalAddress } from '@/client/local/LocalState';
import { pinOf, type AddressFormValues } from '@/components/addresses/AddressForm/values';
import { masks } from '@/utils/masks';

function commonFields(values: AddressFormValues) {
  const { postalCode, neighborhood, street, number, complement, type } = values;
  return {
    postalCode: masks.onlyNumbers(postalCode),
    coordinates: pinOf(values),
    ...{ neighborhood, street, number, complement, type },
  };
}

/** Returns the address as the back end expects it: the city without the state that the postal-code lookup appends. */
export const addressPayload = (values: AddressFormValues): ConsumerAddressInput => ({
  ...commonFields(values),
  // The back end may return a number, and only accepts a string.
  cityId: String(values.cityId),
  cityName: values.cityName.split(',')[0],
  federativeUnit: values.federativeUnit,
});

/** Returns the address as the device stores it. */
export const parseAddress = (values: AddressFormValues): LocalAddress => ({
  ...commonFields(values),
  id: values.id ?? '',
  city: { id: values.cityId, name: values.cityName, state: { federativeUnit: values.federativeUnit } },
  main: false,
});
