/*
 * Checks distances, spans, centres and map regions, above all around the value 0, which counts as
 * a missing coordinate in `distanceTo` but as a real one in `centreOf`.
 */
import { centreOf, distanceTo, regionAround, spanBetween } from './geo';

const from = { latitude: -23, longitude: -46 };

// 0.01 degrees of latitude are about 1112 m. A single 0 is enough to make the distance undefined.
test.each([
  [{ lat: -23, lng: -46 }, 0],
  [{ lat: -23.01, lng: -46 }, 1112],
  [{ lat: 0, lng: -46 }, undefined],
  [{ lat: -23, lng: 0 }, undefined],
  [null, undefined],
])('%j is %s metres away', (coordinates, metres) => expect(distanceTo(coordinates, from)).toBe(metres));

test('points on both sides of the equator have the right span and centre', () => {
  const [north, south] = [
    { latitude: 2, longitude: -60 },
    { latitude: -2, longitude: -60 },
  ];
  expect(spanBetween(north, south)).toBe(4);
  // The sines and cosines leave tiny errors, so the centre is only close to these numbers.
  expect(centreOf([north, south])).toEqual({ latitude: expect.closeTo(0), longitude: expect.closeTo(-60) });
});

// A span of 0 falls back to 0.02. The latitude's is capped at 100, while the longitude's stays
// 150.
test.each([
  [0, 0.02, 0.02],
  [150, 100, 150],
])('a span of %d shows %d by %d degrees', (span, latitudeDelta, longitudeDelta) =>
  expect(regionAround(from, span)).toEqual({ ...from, latitudeDelta, longitudeDelta }),
);
