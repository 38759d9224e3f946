import type { UnitFragment } from '@/api/types.generated';
import {
  coordinatesOfUnit,
  groupsOf,
  hasMultipleValues,
  isInPlace,
  nearestFirst,
  type Place,
} from '@/components/stores/places';
import { byCharacterCode } from '@/utils/byCharacterCode';
import type { Point } from '@/utils/distanceInMetres';
import { distanceTo } from '@/utils/geo';

type Unit = Pick<UnitFragment, 'address_components' | 'location' | 'name'>;

/** Returns a unit's state and city. A name that the back end doesn't know is an empty string. */
const placeOf = ({ address_components }: Unit) => ({
  state: address_components?.federative_unit_name ?? '',
  city: address_components?.city_name ?? '',
});

export const hasMultipleStates = (units: readonly Unit[] = []) =>
  hasMultipleValues(units.map((unit) => placeOf(unit).state));
export const hasMultipleCities = (units: readonly Unit[] = []) =>
  hasMultipleValues(units.map((unit) => placeOf(unit).city));

const placesOf = (units: readonly Unit[]) => units.filter((unit) => unit.address_components).map(placeOf);

export const statesOf = (units: readonly Unit[]) => groupsOf(placesOf(units).map(({ state }) => state));

export const citiesOf = (units: readonly Unit[], state?: string) =>
  groupsOf(placesOf(units).map((place) => (isInPlace(place, { state }) ? place.city : undefined)));

/** Returns the units of a place, the nearest to `from` first. Those without a known distance follow by name. */
export const sortUnits = <Listed extends Unit>(
  units: readonly Listed[],
  { from, ...place }: Place & { from?: Point },
) =>
  units
    .filter((unit) => isInPlace(placeOf(unit), place))
    .map((unit) => ({ ...unit, distance: distanceTo(coordinatesOfUnit(unit), from) }))
    .sort((a, b) => nearestFirst(a, b) || byCharacterCode(a.name ?? '', b.name ?? ''));
