import { distanceInMetres, type Point } from './distanceInMetres';

/** Coordinates in the back end's format; maps and the device use `Point`. */
export interface LatLng {
  lat: number;
  lng: number;
}

/** The visible part of a map: its centre and its spans, in degrees. */
export interface MapRegion extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

type MaybeLatLng = { lat?: number | null; lng?: number | null } | null | undefined;

/** A latitude or longitude of 0 means that there are none. */
export const hasCoordinates = <Coordinates extends MaybeLatLng>(
  coordinates: Coordinates,
): coordinates is Coordinates & LatLng => Boolean(coordinates?.lat && coordinates.lng);

export const toPoint = ({ lat, lng }: LatLng): Point => ({ latitude: lat, longitude: lng });
export const toLatLng = ({ latitude, longitude }: Point): LatLng => ({ lat: latitude, lng: longitude });

/** Returns only the two numbers, for a request; null if there are none. */
export const coordinatesOrNull = (coordinates: MaybeLatLng): LatLng | null =>
  hasCoordinates(coordinates) ? { lat: coordinates.lat, lng: coordinates.lng } : null;

/** Returns the distance in whole metres; undefined if either end is unknown. */
export const distanceTo = (coordinates: MaybeLatLng, from?: Point) =>
  from && hasCoordinates(coordinates) ? distanceInMetres(from, toPoint(coordinates)) : undefined;

export const sortByDistance = <Place extends Point>(from: Point, places: readonly Place[]) =>
  places
    .map((place) => ({ place, distance: distanceInMetres(from, place) }))
    .sort((a, b) => a.distance - b.distance)
    .map(({ place }) => place);

const RADIANS = Math.PI / 180;

/** Returns the geographic centre of the points. */
export function centreOf(points: readonly Point[]): Point {
  let [x, y, z] = [0, 0, 0];
  for (const { latitude, longitude } of points) {
    x += Math.cos(latitude * RADIANS) * Math.cos(longitude * RADIANS);
    y += Math.cos(latitude * RADIANS) * Math.sin(longitude * RADIANS);
    z += Math.sin(latitude * RADIANS);
  }
  return { latitude: Math.atan2(z, Math.hypot(x, y)) / RADIANS, longitude: Math.atan2(y, x) / RADIANS };
}

/** Returns the difference in latitude or in longitude, whichever is larger, in degrees. */
export const spanBetween = (a: Point, b: Point) =>
  Math.max(Math.abs(a.latitude - b.latitude), Math.abs(a.longitude - b.longitude));

const NEIGHBOURHOOD_SPAN = 0.02;

/** Returns the part of a map around its centre. Without a span, that's the neighbourhood. */
export function regionAround({ latitude, longitude }: Point, span = 0): MapRegion {
  const longitudeDelta = span || NEIGHBOURHOOD_SPAN;
  return { latitude, longitude, latitudeDelta: Math.min(longitudeDelta, 100), longitudeDelta };
}
