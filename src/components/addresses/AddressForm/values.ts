/*
 * Defines the values of the address form, the rules that make them valid, and the conversions and
 * comparisons around them. A saved address becomes form values through `valuesOf`. Comparing the
 * current values with those starting values tells whether anything was changed and whether the
 * saved pin still applies; if so, `withPin` adds it on submission.
 */
import { object, string } from 'yup';
import type { ConsumerAddressType } from '@/api/enums.generated';
import type { LocalAddress } from '@/client/local/LocalState';
import { translate } from '@/translations';
import { coordinatesOrNull, type LatLng } from '@/utils/geo';
import { masks } from '@/utils/masks';

export interface AddressFormValues {
  /** With its hyphen. */
  postalCode: string;
  /** After a lookup it includes the state: "São Paulo, SP". */
  cityName: string;
  cityId: string;
  /** The value of the state picker; for a saved address, the two-letter code of its state. */
  state?: string;
  federativeUnit: string;
  neighborhood: string;
  street: string;
  number: string;
  complement: string;
  type: ConsumerAddressType;
  id?: string;
  coordinates?: LatLng;
  /**
   * `withPin` sets both numbers together with `coordinates`; without a pin, all three are missing.
   */
  latitude?: number;
  longitude?: number;
}

/**
 * Counts the hyphen: '13570-120' has nine characters.
 */
export const POSTAL_CODE_LENGTH = 9;
const NUMBER_LENGTH = 7;

export const addressDefaultValues: AddressFormValues = {
  postalCode: '',
  cityName: '',
  cityId: '',
  state: '',
  federativeUnit: '',
  neighborhood: '',
  street: '',
  number: '',
  complement: '',
  type: 'HOME',
};

/**
 * Neighborhood, street and number are trimmed first, so spaces alone count as missing. The
 * messages are translated once, when this module loads.
 */
export const addressSchema = object({
  postalCode: string()
    .required(translate('screen.address_form.validation.postal_code_required'))
    .min(POSTAL_CODE_LENGTH, translate('screen.address_form.validation.postal_code_min', { min: POSTAL_CODE_LENGTH })),
  cityName: string().required(translate('screen.address_form.validation.city')),
  neighborhood: string().trim().required(translate('screen.address_form.validation.neighborhood')),
  street: string().trim().required(translate('screen.address_form.validation.street')),
  number: string()
    .trim()
    .max(NUMBER_LENGTH, translate('screen.address_form.validation.max_number', { max: NUMBER_LENGTH }))
    .required(translate('screen.address_form.validation.number')),
  type: string().required(translate('screen.address_form.validation.type')),
});

/** Returns the form's values for a saved address. */
export function valuesOf(address: LocalAddress): AddressFormValues {
  const federativeUnit = address.city?.state?.federativeUnit ?? '';
  return {
    id: address.id,
    postalCode: masks.cep(address.postalCode ?? ''),
    cityName: address.city?.name ?? '',
    cityId: address.city?.id ?? '',
    state: federativeUnit,
    federativeUnit,
    neighborhood: address.neighborhood ?? '',
    street: address.street ?? '',
    number: address.number ?? '',
    complement: address.complement ?? '',
    type: address.type ?? 'HOME',
  };
}

/**
 * Copies the values if there's a pin, so the object passed in isn't changed.
 */
export const withPin = (values: AddressFormValues, pin: LatLng | null): AddressFormValues =>
  pin ? { ...values, coordinates: pin, latitude: pin.lat, longitude: pin.lng } : values;

export const pinOf = ({ latitude, longitude }: AddressFormValues) =>
  coordinatesOrNull({ lat: latitude, lng: longitude });

/**
 * The fields that decide where the pin belongs. Complement and type are only in the longer list:
 * changing them makes the form dirty but keeps the pin. A new field isn't noticed as a change
 * until it's listed here.
 */
const locationFields = ['postalCode', 'cityName', 'neighborhood', 'street', 'number'] as const;
const allFields = [...locationFields, 'complement', 'type'] as const;

/**
 * Compares the exact texts, so even an added space makes it another place.
 */
export const isSamePlace = (a: AddressFormValues, b: AddressFormValues) =>
  locationFields.every((field) => a[field] === b[field]);

export const isSameAddress = (a: AddressFormValues, b: AddressFormValues) =>
  allFields.every((field) => a[field] === b[field]);
