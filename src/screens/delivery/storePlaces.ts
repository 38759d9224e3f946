import { groupsOf, isInPlace, type Place } from '@/components/stores/places';
import type { Point } from '@/utils/distanceInMetres';
import { distanceTo, type LatLng } from '@/utils/geo';

type Text = string | null;

/** The fields of a store that these lists need. */
export interface LocatedStore {
  id: string;
  name?: Text;
  coordinates?: LatLng | null;
  address?: { city?: { name?: Text; state?: { name?: Text; federativeUnit?: Text } | null } | null } | null;
}

type Compare = (a: string, b: string) => number;

/** Returns a store's state and city. Names that the back end doesn't know are empty strings. */
const placeOf = ({ address }: LocatedStore) => ({
  state: address?.city?.state?.name ?? '',
  city: address?.city?.name ?? '',
});

export const statesOf = (stores: readonly LocatedStore[], compare?: Compare) =>
  groupsOf(
    stores.map((store) => placeOf(store).state),
    compare,
  );

export const citiesOf = (stores: readonly LocatedStore[], state?: string, compare?: Compare) =>
  groupsOf(
    storesIn(stores, { state }).map(({ store }) => placeOf(store).city),
    compare,
  );

/** Returns the stores in a place, each with its distance `from` the shopper if both positions are known. */
export const storesIn = <Store extends LocatedStore>(stores: readonly Store[], place: Place, from?: Point) =>
  stores
    .filter((store) => isInPlace(placeOf(store), place))
    .map((store) => ({ store, distance: distanceTo(store.coordinates, from) }));
