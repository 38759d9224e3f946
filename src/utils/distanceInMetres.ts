export interface Point {
  latitude: number;
  longitude: number;
}

const EARTH_RADIUS = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;
const halfChord = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;

/** Along the earth's surface, in whole metres. */
export function distanceInMetres(from: Point, to: Point): number {
  const chord =
    halfChord(from.latitude, to.latitude) +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * halfChord(from.longitude, to.longitude);
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.sqrt(chord)));
}
