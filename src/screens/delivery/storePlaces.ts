import { groupsOf, liesIn, type Place } from '@/components/stores/places';
import type { Point } from '@/utils/distanceInMetres';
import { distanceTo, type LatLng } from '@/utils/geo';

type Text = string | null;

/** What the lists read of a store. */
export interface PlacedStore {
  id: string;
  name?: Text;
  coordinates?: LatLng | null;
  address?: { city?: { name?: Text; state?: { name?: Text; federativeUnit?: Text } | null } | null } | null;
}

type Compare = (a: string, b: string) => number;

/** A name is empty where the back end knows none. */
const placeOf = ({ address }: PlacedStore) => ({
  state: address?.city?.state?.name ?? '',
  city: address?.city?.name ?? '',
});

export const statesOf = (stores: readonly PlacedStore[], compare?: Compare) =>
  groupsOf(
    stores.map((store) => placeOf(store).state),
    compare,
  );

export const citiesOf = (stores: readonly PlacedStore[], state?: string, compare?: Compare) =>
  groupsOf(
    storesIn(stores, { state }).map(({ store }) => placeOf(store).city),
    compare,
  );

/** Each with its distance `from` the shopper, where both places are known. */
export const storesIn = <Store extends PlacedStore>(stores: readonly Store[], place: Place, from?: Point) =>
  stores
    .filter((store) => liesIn(placeOf(store), place))
    .map((store) => ({ store, distance: distanceTo(store.coordinates, from) }));
