import type { AddressesQuery, ConsumerAddressUpdateInput } from '@/api/types.generated';
import type { LocalAddress } from '@/client/local/LocalState';

type SavedAddress = NonNullable<NonNullable<AddressesQuery['address_list']>['addresses']>[number];

/** Includes the `__typename`s, by which the cache identifies cities and states. */
const cityOf = (id: string, name?: string | null, federativeUnit?: string | null): SavedAddress['city'] => ({
  __typename: 'ConsumerCity',
  id,
  name: name ?? null,
  state: federativeUnit ? { __typename: 'ConsumerState', federativeUnit } : null,
});

/**
 * Applies a change to an address, as the back end does. If the change makes another address the main one, this one no
 * longer is.
 */
export function applyChange<Address extends LocalAddress>(
  address: Address,
  change: ConsumerAddressUpdateInput,
): Address {
  const { id, cityId, cityName, federativeUnit, ...fields } = change;
  if (address.id !== id) return change.main ? { ...address, main: false } : address;
  return { ...address, ...fields, ...(cityId && { city: cityOf(cityId, cityName, federativeUnit) }) };
}
