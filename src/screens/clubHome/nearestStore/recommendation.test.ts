/*
 * Tests the two sources of a recommendation without rendering: the nearest store with its radius,
 * and the store of the last purchase.
 */
import { fromLastPurchase, nearestTo } from './recommendation';

const here = { latitude: -23, longitude: -46 };
/**
 * Turns metres into degrees of latitude: 1400 m are about 0.0126 degrees.
 */
const north = (metres: number) => ({ lat: -23 + metres / 111_195, lng: -46 });

test.each([
  [1400, true],
  [1600, false],
])('the nearest unit at %i m is in reach: %s', (metres, isWithinRadius) => {
  // The store at 10 m has no club id and must be passed over, like the one without coordinates.
  const stores = [
    { clubId: 'far', coordinates: north(9000) },
    { clubId: '', coordinates: north(10) },
    { clubId: 'nowhere', coordinates: null },
    { clubId: 'near', coordinates: north(metres) },
  ];
  expect(nearestTo(here, stores)).toMatchObject({ clubId: 'near', isWithinRadius });
});

test('the store of the last purchase needs a unit, but no coordinates', () => {
  // Coordinates alone don't make a recommendation.
  expect(fromLastPurchase({ clubId: null, coordinates: north(0) })).toBeUndefined();
  expect(fromLastPurchase({ name: 'Centro', clubId: 'u' })).toEqual({
    name: 'Centro',
    clubId: 'u',
    isWithinRadius: true,
  });
});
