import { distanceInMetres, type Point } from '@/utils/distanceInMetres';
import { sortByDistance, hasCoordinates, regionAround, spanBetween, toPoint, type LatLng } from '@/utils/geo';

interface StoreRecord {
  name?: string | null;
  clubId?: string | null;
  coordinates?: LatLng | null;
}

export interface Recommendation {
  name: string;
  clubId: string;
  point?: Point;
  /** Always true for the store of the last purchase. */
  isWithinRadius: boolean;
}

const RADIUS = 1500;

/** Returns the club's nearest unit. */
export function nearestTo(position: Point, stores: readonly StoreRecord[]): Recommendation | undefined {
  const candidates = stores.flatMap(({ name, clubId, coordinates }) =>
    clubId && hasCoordinates(coordinates) ? { name: name ?? '', clubId, ...toPoint(coordinates) } : [],
  );
  const [nearest] = sortByDistance(position, candidates);
  if (!nearest) return undefined;
  const { name, clubId, ...point } = nearest;
  return { name, clubId, point, isWithinRadius: distanceInMetres(position, point) < RADIUS };
}

export function fromLastPurchase(store?: StoreRecord | null): Recommendation | undefined {
  if (!store?.clubId) return undefined;
  const point = hasCoordinates(store.coordinates) ? toPoint(store.coordinates) : undefined;
  return { name: store.name ?? '', clubId: store.clubId, point, isWithinRadius: true };
}

/** Returns a map region with the store in the middle and the shopper in view. */
export const regionOf = (store: Point, position?: Point) =>
  regionAround(store, position && spanBetween(store, position) * 2.5);
