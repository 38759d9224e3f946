import type { UnitFragment } from '@/api/types.generated';
import { byCharacterCode } from '@/utils/byCharacterCode';

/** A state or a city with the number of its stores. */
export interface Group {
  name: string;
  count: number;
}

/** State and city by name. Cities in different states may have the same name. */
export interface Place {
  state?: string;
  city?: string;
}

export const matchesName = (search: string) => (item: { name?: string | null }) =>
  item.name?.toLocaleLowerCase().includes(search.toLocaleLowerCase()) ?? false;

export const hasMultipleValues = (names: readonly unknown[]) => new Set(names).size > 1;

/** Returns one group for each name, ignoring missing names. */
export function groupsOf(names: readonly (string | undefined)[], compare = byCharacterCode): Group[] {
  const counts = new Map<string, number>();
  for (const name of names) if (name !== undefined) counts.set(name, (counts.get(name) ?? 0) + 1);
  return [...counts].map(([name, count]) => ({ name, count })).sort((a, b) => compare(a.name, b.name));
}

export const isInPlace = (place: Place, { state, city }: Place) =>
  (state === undefined || place.state === state) && (city === undefined || place.city === city);

/** Sorts by distance. Unknown distances come last. */
export const nearestFirst = (a: { distance?: number }, b: { distance?: number }) =>
  (a.distance ?? Infinity) - (b.distance ?? Infinity) || 0;

/** For a list of `StoreItem`s, for which 0 m means an unknown distance. */
export const nearestItemFirst = (a: { distance?: number }, b: { distance?: number }) =>
  nearestFirst({ distance: a.distance || undefined }, { distance: b.distance || undefined });

/** The latitude comes first, unlike in GeoJSON. */
export function coordinatesOfUnit({ location }: Pick<UnitFragment, 'location'>) {
  const [lat, lng] = location?.coordinates ?? [];
  return { lat, lng };
}
