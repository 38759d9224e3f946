import type { UnitFragment } from '@/api/types.generated';
import { distanceInMetres, type Point } from '@/utils/distanceInMetres';

type Place = 'federative_unit_name' | 'city_name';
type Unit = Pick<UnitFragment, 'address_components' | 'location' | 'name'>;

export interface Group {
  name: string;
  count: number;
}

const ascending = (a: string, b: string) => Number(a > b) - Number(a < b);

/** The state's or the city's name; empty where the back end knows none. */
const placeOf = ({ address_components }: Unit, place: Place) => address_components?.[place] ?? '';

const hasMultiple =
  (place: Place) =>
  (units: readonly Unit[] = []) =>
    new Set(units.map((unit) => placeOf(unit, place))).size > 1;
export const hasMultipleStates = hasMultiple('federative_unit_name');
export const hasMultipleCities = hasMultiple('city_name');

export const isNamed = (search: string) => (item: { name?: string | null }) =>
  item.name?.toLowerCase().includes(search.toLowerCase()) ?? false;

/** The states or the cities of the units, each with the number of its units. */
function groupBy(place: Place, units: readonly Unit[]): Group[] {
  const counts = new Map<string, number>();
  for (const unit of units) {
    if (!unit.address_components) continue;
    const name = placeOf(unit, place);
    counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  return [...counts].map(([name, count]) => ({ name, count })).sort((a, b) => ascending(a.name, b.name));
}

export const statesOf = (units: readonly Unit[]) => groupBy('federative_unit_name', units);

export const citiesOf = (units: readonly Unit[], state?: string) => groupBy('city_name', unitsIn(units, { state }));

/** Cities of different states may share their name. */
const unitsIn = <Listed extends Unit>(units: readonly Listed[], { state, city }: { state?: string; city?: string }) =>
  units.filter(
    (unit) =>
      (state === undefined || placeOf(unit, 'federative_unit_name') === state) &&
      (city === undefined || placeOf(unit, 'city_name') === city),
  );

/** Latitude first, unlike most maps. */
function distanceTo({ location }: Unit, from?: Point) {
  const [latitude, longitude] = location?.coordinates ?? [];
  return from && latitude && longitude ? distanceInMetres(from, { latitude, longitude }) : undefined;
}

interface Wanted {
  state?: string;
  city?: string;
  /** Where the shopper is. */
  from?: Point;
}

/** The nearest first; those of which nobody knows the distance follow by name. */
export const sortUnits = <Listed extends Unit>(units: readonly Listed[], { from, ...place }: Wanted) =>
  unitsIn(units, place)
    .map((unit) => ({ ...unit, distance: distanceTo(unit, from) }))
    .sort((a, b) => (a.distance ?? Infinity) - (b.distance ?? Infinity) || ascending(a.name ?? '', b.name ?? ''));
