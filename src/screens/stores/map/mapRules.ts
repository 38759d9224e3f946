import Supercluster from 'supercluster';
import type { Point } from '@/utils/distanceInMetres';
import { sortByDistance, centreOf, regionAround, spanBetween, type MapRegion } from '@/utils/geo';

/**
 * Returns the region around the shopper and the nearest store or, without a position, around all stores; undefined
 * without stores.
 */
export function firstRegion(stores: readonly Point[], position?: Point) {
  if (stores.length === 0) return undefined;
  const centre = position ?? centreOf(stores);
  const byDistance = sortByDistance(centre, stores);
  const span = spanBetween(byDistance[0]!, position ?? byDistance.at(-1)!);
  return regionAround(centre, span * (position ? 2.5 : 1.5));
}

/** The width of the world at zoom level 0, in points. Each further level doubles it. */
const WORLD = 256;

/** Returns the zoom level at which a map of this width shows the region. */
export const zoomOf = ({ longitudeDelta }: MapRegion, width: number) =>
  Math.round(Math.log2((360 * width) / WORLD / longitudeDelta));

export type Marker<Store> = { store: Store } | { key: number; count: number; point: Point; expansionZoom: number };

/** Returns a function that gives the markers for a zoom level: stores, and clusters where they would overlap. */
export function clusterStores<Store extends Point>(stores: readonly Store[]) {
  const index = new Supercluster<{ store: Store }>({ extent: WORLD, radius: 60, maxZoom: 17 }).load(
    stores.map((store) => ({
      type: 'Feature',
      properties: { store },
      geometry: { type: 'Point', coordinates: [store.longitude, store.latitude] },
    })),
  );
  return (zoom: number) =>
    index.getClusters([-180, -85, 180, 85], zoom).map(({ properties, geometry }): Marker<Store> => {
      if (!('cluster' in properties)) return properties;
      const [longitude = 0, latitude = 0] = geometry.coordinates;
      const { cluster_id: key, point_count: count } = properties;
      return { key, count, point: { latitude, longitude }, expansionZoom: index.getClusterExpansionZoom(key) };
    });
}

export function regionAt(point: Point, zoom: number, width: number): MapRegion {
  const longitudeDelta = (360 * width) / WORLD / 2 ** zoom;
  // Small enough that the width decides the zoom, whatever the map's aspect ratio.
  return { ...point, longitudeDelta, latitudeDelta: longitudeDelta / 4 };
}
