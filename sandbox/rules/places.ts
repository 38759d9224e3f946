import type { StoreRecord } from '../data/places';
import type { Context, Domain } from '../domain';
import type { Coordinates, LatLng, QueryStoreArgs, QueryStoresArgs, QueryUnitsArgs } from '../types.generated';

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Returns the kilometres between two points, on a spherical Earth. */
export function distance(from: LatLng, to: LatLng) {
  const haversine = (a: number, b: number) => Math.sin(radians(b - a) / 2) ** 2;
  const sum =
    haversine(from.lat, to.lat) + Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * haversine(from.lng, to.lng);
  return 12742 * Math.asin(Math.sqrt(sum));
}

const servesPostalCode = ({ service }: StoreRecord, postalCode: string) =>
  service.postalCodes.some((prefix) => postalCode.replace(/\D/g, '').startsWith(prefix));

const servesPoint = ({ service, coordinates }: StoreRecord, point: LatLng) =>
  Boolean(coordinates) && distance(coordinates as Coordinates, point) <= service.radiusKm;

/** Finds a store by the id that cart, checkout, product lists and orders use. */
export const storeByEcommerceId = ({ state }: Context, id?: string | null) =>
  state.stores.find(({ ecommerceId }) => ecommerceId === id);

/** Resolves the club unit of a record that stores its `_id` as `unitId`. */
export const unitOf = ({ unitId }: { unitId?: string | null }, _: unknown, { state }: Context) =>
  state.units.find(({ _id }) => _id === unitId) ?? null;

/** Finds a club unit by the id that all club operations use. */
export const unitByErpId = ({ state }: Pick<Context, 'state'>, erpId?: string | null) =>
  state.units.find(({ id_erp }) => id_erp === erpId);

export const places: Domain = {
  queries: {
    store: ({ id, slug }: QueryStoreArgs, { state }) =>
      state.stores.find((store) => (id ? store.id === id : store.slug === slug)) ?? null,
    stores: ({ addressId, postalCode, coordinates, pickup }: QueryStoresArgs, { state, shopper }) => {
      if (addressId) {
        const address = shopper().addresses.find(({ id }) => id === addressId);
        return state.stores.filter((store) => address?.postalCode && servesPostalCode(store, address.postalCode));
      }
      if (postalCode) return state.stores.filter((store) => servesPostalCode(store, postalCode));
      if (coordinates) return state.stores.filter((store) => servesPoint(store, coordinates));
      return pickup ? state.stores.filter(({ service }) => service.pickUp) : state.stores;
    },
    appStores: (_, { state }) => state.directory,
    units: ({ filter, retailerFlagId }: QueryUnitsArgs, { state }) =>
      state.units.filter(
        (unit) =>
          (!retailerFlagId || unit.retailerFlagId === retailerFlagId) &&
          (!filter || unit.name.toLowerCase().includes(filter.toLowerCase())),
      ),
  },
  actions: {
    /** {ids}: closes the club units with these `_id`s. */
    closeUnits: (state, { ids }: { ids: string[] }) => {
      state.units = state.units.filter(({ _id }) => !ids.includes(_id));
      return state.units.length;
    },
  },
};
