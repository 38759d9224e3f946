import type { UnitFragment } from '@/api/types.generated';
import { byCharacterCode } from '@/utils/byCharacterCode';

/** A state or a city with the number of its stores. */
export interface Group {
  name: string;
  count: number;
}

/** By their names. Cities of different states may share theirs. */
export interface Place {
  state?: string;
  city?: string;
}

export const isNamed = (search: string) => (item: { name?: string | null }) =>
  item.name?.toLocaleLowerCase().includes(search.toLocaleLowerCase()) ?? false;

export const areSeveral = (names: readonly unknown[]) => new Set(names).size > 1;

/** One group for each name; an absent name counts nowhere. */
export function groupsOf(names: readonly (string | undefined)[], compare = byCharacterCode): Group[] {
  const counts = new Map<string, number>();
  for (const name of names) if (name !== undefined) counts.set(name, (counts.get(name) ?? 0) + 1);
  return [...counts].map(([name, count]) => ({ name, count })).sort((a, b) => compare(a.name, b.name));
}

export const liesIn = (place: Place, { state, city }: Place) =>
  (state === undefined || place.state === state) && (city === undefined || place.city === city);

/** Those of which nobody knows the distance come last, as equals. */
export const nearestFirst = (a: { distance?: number }, b: { distance?: number }) =>
  (a.distance ?? Infinity) - (b.distance ?? Infinity) || 0;

/** For a list of `StoreItem`, to which 0 m is no known distance. */
export const nearestItemFirst = (a: { distance?: number }, b: { distance?: number }) =>
  nearestFirst({ distance: a.distance || undefined }, { distance: b.distance || undefined });

/** Latitude first, unlike most maps. */
export function coordinatesOfUnit({ location }: Pick<UnitFragment, 'location'>) {
  const [lat, lng] = location?.coordinates ?? [];
  return { lat, lng };
}
