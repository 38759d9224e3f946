import { CartDeliveryType } from '@/api/enums.generated';
import type { GetAllStoresQueryVariables } from '@/api/types.generated';
import type { LocalAddress } from '@/client/local/LocalState';
import { hasMultipleValues, nearestFirst, type Place } from '@/components/stores/places';
import { joinParts, type StoreAddress } from '@/components/stores/storeAddress';
import type { Company } from '@/state/app/appType';
import { byCharacterCode } from '@/utils/byCharacterCode';
import type { Point } from '@/utils/distanceInMetres';
import { coordinatesOrNull } from '@/utils/geo';
import { statesOf, storesIn, type LocatedStore } from '../storePlaces';

const { DELIVERY, PICK_UP } = CartDeliveryType;

type Services = Pick<Company, 'hasStoresWithDelivery' | 'hasStoresWithPickUp'> | null | undefined;

export function firstDeliveryType(
  favorite: CartDeliveryType | null | undefined,
  company: Services,
  hasAddress: boolean,
) {
  return favorite ?? (company?.hasStoresWithDelivery && hasAddress ? DELIVERY : PICK_UP);
}

/** Returns the wanted type, or the other one if the company doesn't offer it. */
export function offeredType(preferred: CartDeliveryType, company: Services) {
  if (!company) return preferred;
  if (preferred === DELIVERY) return company.hasStoresWithDelivery ? DELIVERY : PICK_UP;
  return company.hasStoresWithPickUp ? PICK_UP : DELIVERY;
}

/**
 * Returns the variables of the query for stores; undefined for a delivery without an address. A guest's address has no
 * id, because the back end doesn't know it.
 */
export function storesVariables(
  type: CartDeliveryType,
  address?: Pick<LocalAddress, 'id' | 'postalCode' | 'coordinates'> | null,
): GetAllStoresQueryVariables | undefined {
  if (type === PICK_UP) return { pickup: true };
  if (!address) return undefined;
  if (address.id) return { addressId: address.id };
  return { coordinates: coordinatesOrNull(address.coordinates), postalCode: address.postalCode };
}

/** Returns the only store or, if there are several, the shopper's current one. */
export const preselected = <Store extends LocatedStore>(stores: readonly Store[], favoriteId?: string) =>
  stores.length === 1 ? stores[0] : stores.find(({ id }) => id === favoriteId);

const hasMultipleStates = (stores: readonly LocatedStore[]) =>
  hasMultipleValues(stores.map(({ address }) => address?.city?.state?.federativeUnit));
const hasMultipleCities = (stores: readonly LocatedStore[]) =>
  hasMultipleValues(stores.map(({ address }) => address?.city?.name));

/**
 * Returns which list to show, as the last part of its caption's translation key. States and cities are only chosen for
 * a pickup while the shopper's position is unknown.
 */
export function levelOf(type: CartDeliveryType, stores: readonly LocatedStore[], { state, city }: Place, from?: Point) {
  if (type === DELIVERY) return 'select_store';
  if (from) return 'near_pickups';
  if (state === undefined && hasMultipleStates(stores) && statesOf(stores).some(({ name }) => name))
    return 'select_state';
  if (city === undefined && hasMultipleCities(stores)) return 'select_city';
  return 'available_pickups';
}

/** Sorts the shopper's current store first, then the nearest ones, then those without a distance by name. */
export const sortStores = <Store extends LocatedStore>(
  stores: readonly Store[],
  { place, from, favoriteId }: { place: Place; from?: Point; favoriteId?: string },
) =>
  storesIn(stores, place, from).sort(
    (a, b) =>
      Number(b.store.id === favoriteId) - Number(a.store.id === favoriteId) ||
      nearestFirst(a, b) ||
      byCharacterCode(a.store.name ?? '', b.store.name ?? ''),
  );

export const formatAddress = (address?: StoreAddress | null) =>
  joinParts([joinParts([address?.street, address?.number, address?.neighborhood]), address?.city?.name], ' - ');
