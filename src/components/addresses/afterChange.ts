import type { AddressesQuery, ConsumerAddressUpdateInput } from '@/api/types.generated';
import type { LocalAddress } from '@/client/local/LocalState';

type SavedAddress = NonNullable<NonNullable<AddressesQuery['address_list']>['addresses']>[number];

/** With the names of its types: the cache knows cities and states by them. */
const cityOf = (id: string, name?: string | null, federativeUnit?: string | null): SavedAddress['city'] => ({
  __typename: 'ConsumerCity',
  id,
  name: name ?? null,
  state: federativeUnit ? { __typename: 'ConsumerState', federativeUnit } : null,
});

/** An address as the back end has it once it took the change, which may be that another one became the main one. */
export function afterChange<Address extends LocalAddress>(
  address: Address,
  change: ConsumerAddressUpdateInput,
): Address {
  const { id, cityId, cityName, federativeUnit, ...fields } = change;
  if (address.id !== id) return change.main ? { ...address, main: false } : address;
  return { ...address, ...fields, ...(cityId && { city: cityOf(cityId, cityName, federativeUnit) }) };
}
