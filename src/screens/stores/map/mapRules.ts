import Supercluster from 'supercluster';
import type { Point } from '@/utils/distanceInMetres';
import { byDistanceFrom, centreOf, regionAround, spanBetween, type MapRegion } from '@/utils/geo';

/** Around the shopper and the nearest store, or without a position around all stores. None without a store. */
export function firstRegion(stores: readonly Point[], position?: Point) {
  if (stores.length === 0) return undefined;
  const centre = position ?? centreOf(stores);
  const byDistance = byDistanceFrom(centre, stores);
  const span = spanBetween(byDistance[0]!, position ?? byDistance.at(-1)!);
  return regionAround(centre, span * (position ? 2.5 : 1.5));
}

/** How many points wide the world is at zoom 0; each further zoom doubles it. */
const WORLD = 256;

/** The zoom at which a map of this width shows the region. */
export const zoomOf = ({ longitudeDelta }: MapRegion, width: number) =>
  Math.round(Math.log2((360 * width) / WORLD / longitudeDelta));

export type Mark<Store> = { store: Store } | { key: number; count: number; point: Point; opensAt: number };

/** Gives what stands on the map at a zoom: stores, and clusters where their markers would crowd. */
export function clustered<Store extends Point>(stores: readonly Store[]) {
  const index = new Supercluster<{ store: Store }>({ extent: WORLD, radius: 60, maxZoom: 17 }).load(
    stores.map((store) => ({
      type: 'Feature',
      properties: { store },
      geometry: { type: 'Point', coordinates: [store.longitude, store.latitude] },
    })),
  );
  return (zoom: number) =>
    index.getClusters([-180, -85, 180, 85], zoom).map(({ properties, geometry }): Mark<Store> => {
      if (!('cluster' in properties)) return properties;
      const [longitude = 0, latitude = 0] = geometry.coordinates;
      const { cluster_id: key, point_count: count } = properties;
      return { key, count, point: { latitude, longitude }, opensAt: index.getClusterExpansionZoom(key) };
    });
}

export function regionAt(point: Point, zoom: number, width: number): MapRegion {
  const longitudeDelta = (360 * width) / WORLD / 2 ** zoom;
  // So small that the width decides the zoom, whatever the map's shape.
  return { ...point, longitudeDelta, latitudeDelta: longitudeDelta / 4 };
}
