/*
 * Manages a shopper's saved addresses and imitates the two lookups around them, geocoding and
 * postal codes. Input is first turned into the stored form, with the city as a record, and then
 * added to or merged into the list of the person who is logged in. The mutations work directly on
 * that person in the shared state. Together they keep one address marked as the main one: the
 * first gets the flag, an update can move it, and a deletion passes it on.
 */
import { randomUUID } from 'node:crypto';

import type { Person } from '../data/people';
import { cities } from '../data/places';
import { brokenPostalCode, lookUpPostalCode, pointOf, unmappedStreet } from '../data/postalCodes';
import type { Data, Domain } from '../domain';
import { ApiError } from '../errors';
import type {
  ConsumerAddressInput,
  ConsumerCity,
  MutationAppGeocodeArgs,
  MutationCreateConsumerAddressArgs,
  MutationDeleteConsumerAddressArgs,
  MutationUpdateConsumerAddressArgs,
} from '../types.generated';

type Address = Person['addresses'][number];

/** Returns the city of an address. The sign-up sends its id without its name. */
const cityOf = ({ cityId, cityName, federativeUnit }: ConsumerAddressInput): Data<ConsumerCity> =>
  Object.values(cities).find(({ id }) => id === cityId) ?? {
    id: cityId || randomUUID(),
    name: cityName ?? 'Outra cidade',
    state: { federativeUnit: federativeUnit ?? '', name: federativeUnit },
  };

/** Returns the fields that were sent, as they're stored: with the city as a record. */
function fieldsOf({ id: _id, cityId, cityName, federativeUnit, ...fields }: ConsumerAddressInput) {
  // Fields that weren't sent stay absent, so an update doesn't overwrite them. A city is built
  // just when an id or a name was sent; a state alone is dropped.
  return cityId || cityName ? { ...fields, city: cityOf({ cityId, cityName, federativeUnit }) } : fields;
}

/**
 * The order of the spreads counts: a main flag that was sent replaces the default, while the id is
 * always a new one.
 */
export const addressFrom = (input: ConsumerAddressInput): Address => ({
  main: false,
  ...fieldsOf(input),
  id: randomUUID(),
});

/**
 * Searches just the list it's given, the shopper's own, so the id of somebody else's address
 * counts as not found.
 */
function findAddress(addresses: Address[], id: string) {
  const address = addresses.find((each) => each.id === id);
  if (!address) throw new ApiError('Endereço não encontrado.');
  return address;
}

/**
 * "13573-210" becomes "13573210", and null or undefined becomes an empty string.
 */
const onlyDigits = (text?: string | null) => (text ?? '').replace(/\D/g, '');

export const addresses: Domain = {
  mutations: {
    /** The new address must come last: that's how the app finds it. */
    createConsumerAddress: ({ data }: MutationCreateConsumerAddressArgs, { shopper }) => {
      const person = shopper();
      // The flag is set last, so it overrides what the app sent: a new address is the main one
      // just when it's the first.
      person.addresses.push({ ...addressFrom(data), main: person.addresses.length === 0 });
      return person;
    },
    // The main flag is taken out of the data so that merging can't write it. Sending false
    // therefore has no effect, which prevents a list without a main address.
    updateConsumerAddress: ({ data: { main, ...data } }: MutationUpdateConsumerAddressArgs, { shopper }) => {
      const { addresses } = shopper();
      const address = findAddress(addresses, data.id);
      Object.assign(address, fieldsOf(data));
      // Sets the flag on the chosen address and clears it on all others in one pass.
      if (main) for (const each of addresses) each.main = each === address;
      return { message: 'updated' };
    },
    deleteConsumerAddress: ({ addressId }: MutationDeleteConsumerAddressArgs, { shopper }) => {
      const person = shopper();
      const address = findAddress(person.addresses, addressId);
      const rest = person.addresses.filter((each) => each !== address);
      // This check comes before any change, so a refused deletion leaves the list as it was.
      if (!rest[0]) throw new ApiError('Você precisa possuir um endereço.', { name: 'InvalidDeletionAddressError' });
      // Without this, deleting the main address would leave none. The first of the remaining ones
      // takes over.
      if (address.main) rest[0].main = true;
      person.addresses = rest;
      return { message: 'deleted' };
    },
    appGeocode: ({ appGeocodeInput: { address, options } }: MutationAppGeocodeArgs) => {
      // A missing or empty list of providers falls back to one. On success, the first in the list
      // is named as the source.
      const providers = options?.providers?.length ? options.providers : ['GoogleMapsProvider' as const];
      // One fixed street can't be found, so the app's handling of that case can be tried. Each
      // requested provider then reports its own failure.
      if (address.street === unmappedStreet)
        return {
          address: null,
          errors: {
            errorType: 'Total',
            message: 'Address not found',
            providerErrors: providers.map((providerName) => ({ providerName, message: 'ZERO_RESULTS' })),
          },
        };

      const { street, number, neighborhood, city, state } = address;
      const postalCode = onlyDigits(address.postalCode);
      // The point is derived from the bare digits, so a postal code gives the same place with or
      // without its hyphen.
      const { lat, lng } = pointOf({ postalCode, street, number });
      // The city may arrive as "Santa Aurora, SP" and is returned as "Santa Aurora", but the
      // formatted address keeps it as sent and skips empty parts.
      return {
        address: {
          street,
          number,
          neighborhood,
          city: city?.split(',')[0],
          stateCode: state,
          country: 'Brasil',
          countryCode: 'BR',
          postalCode,
          lat: String(lat),
          lng: String(lng),
          formattedAddress: [street, number, neighborhood, city, address.postalCode, 'Brasil']
            .filter(Boolean)
            .join(', '),
        },
        errors: { errorType: 'None' },
        metaInformation: { origin: 'PROVIDER', providerName: providers[0] },
        hashId: `${postalCode}-${number}`,
      };
    },
  },
  actions: {
    /** All saved addresses lose their coordinates, as if they dated from before the retailer required a pin. */
    removePins: (state) => {
      for (const address of state.people.flatMap((person) => person.addresses)) address.coordinates = null;
      return null;
    },
  },
  routes: {
    /** Stands in for the public postal code service, ViaCEP, and responds in its format. */
    '/ws/': ({ pathname }) => {
      // Requires exactly eight digits and the closing slash, so "13570-120" is a bad request.
      const postalCode = /^\/ws\/(\d{8})\/json\/$/.exec(pathname)?.[1];
      if (!postalCode) return new Response('Bad Request', { status: 400 });
      // Checked before the lookup, so that this code fails whether or not an address exists for
      // it.
      if (postalCode === brokenPostalCode) return new Response('Service Unavailable', { status: 503 });
      const address = lookUpPostalCode(postalCode);
      // An unknown code is still a successful response, so the app has to look at the body to
      // notice it.
      if (!address) return Response.json({ erro: true });
      return Response.json({
        cep: `${postalCode.slice(0, 5)}-${postalCode.slice(5)}`,
        logradouro: address.street,
        complemento: '',
        bairro: address.neighborhood,
        localidade: address.city.name,
        uf: address.city.state?.federativeUnit,
        ibge: address.city.id,
      });
    },
  },
};
