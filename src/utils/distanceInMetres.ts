/**
 * Calculates the distance between two points given in degrees with the haversine formula, on a
 * sphere. The haversines of both differences are combined into that of the angle between the
 * points, which is then turned into an arc length. One degree of latitude gives about 111,195 m.
 */
export interface Point {
  latitude: number;
  longitude: number;
}

const EARTH_RADIUS = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;
const haversine = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;

/** Returns the distance along the earth's surface, in whole metres. */
export function distanceInMetres(from: Point, to: Point): number {
  const haversineOfAngle =
    haversine(from.latitude, to.latitude) +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * haversine(from.longitude, to.longitude);
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.sqrt(haversineOfAngle)));
}
