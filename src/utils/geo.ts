import { distanceInMetres, type Point } from './distanceInMetres';

/** A point as the back end writes it; maps and the device write a `Point`. */
export interface LatLng {
  lat: number;
  lng: number;
}

/** What a map shows: its centre and its spans, in degrees. */
export interface MapRegion extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

type Perhaps = { lat?: number | null; lng?: number | null } | null | undefined;

/** A latitude or a longitude of 0 stands for none. */
export const hasCoordinates = <Given extends Perhaps>(given: Given): given is Given & LatLng =>
  Boolean(given?.lat && given.lng);

export const toPoint = ({ lat, lng }: LatLng): Point => ({ latitude: lat, longitude: lng });
export const toLatLng = ({ latitude, longitude }: Point): LatLng => ({ lat: latitude, lng: longitude });

/** The two numbers alone, as a request takes them; null for none. */
export const coordinatesOrNull = (given: Perhaps): LatLng | null =>
  hasCoordinates(given) ? { lat: given.lat, lng: given.lng } : null;

/** In whole metres; unknown while either end is. */
export const distanceTo = (coordinates: Perhaps, from?: Point) =>
  from && hasCoordinates(coordinates) ? distanceInMetres(from, toPoint(coordinates)) : undefined;

export const byDistanceFrom = <Place extends Point>(from: Point, places: readonly Place[]) =>
  places
    .map((place) => ({ place, distance: distanceInMetres(from, place) }))
    .sort((a, b) => a.distance - b.distance)
    .map(({ place }) => place);

const RADIANS = Math.PI / 180;

/** The middle of points on the globe. */
export function centreOf(points: readonly Point[]): Point {
  let [x, y, z] = [0, 0, 0];
  for (const { latitude, longitude } of points) {
    x += Math.cos(latitude * RADIANS) * Math.cos(longitude * RADIANS);
    y += Math.cos(latitude * RADIANS) * Math.sin(longitude * RADIANS);
    z += Math.sin(latitude * RADIANS);
  }
  return { latitude: Math.atan2(z, Math.hypot(x, y)) / RADIANS, longitude: Math.atan2(y, x) / RADIANS };
}

/** What two points span, in degrees of whichever direction is more. */
export const spanBetween = (a: Point, b: Point) =>
  Math.max(Math.abs(a.latitude - b.latitude), Math.abs(a.longitude - b.longitude));

const NEIGHBOURHOOD = 0.02;

/** Without a span it shows the neighbourhood. */
export function regionAround({ latitude, longitude }: Point, span = 0): MapRegion {
  const longitudeDelta = span || NEIGHBOURHOOD;
  return { latitude, longitude, latitudeDelta: Math.min(longitudeDelta, 100), longitudeDelta };
}
