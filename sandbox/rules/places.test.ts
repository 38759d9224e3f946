/** @jest-environment node */
import { logIn, sandboxClient } from '../client';
import { createSandbox } from '../sandbox';

const storesQuery = `query GetAllStores($coordinates: LatLng, $postalCode: String, $addressId: String, $pickup: Boolean) {
  stores(coordinates: $coordinates, postalCode: $postalCode, addressId: $addressId, pickup: $pickup) { id }
}`;

/**
 * There is no reset between the cases, as their queries only read stores and units.
 */
const sandbox = createSandbox();

// Each row has the end of the test's name, the variables and the expected ids. Postal codes work
// with or without a hyphen. The neighbouring codes 13574300 and 13574301 check both sides of a
// boundary for store 106. Store 105 has no pickup, yet a postal code brings it back, which shows
// that the code takes precedence.
it.each([
  ['everywhere', {}, ['101', '102', '103', '104', '105', '106', '107', '108']],
  ['for pickup', { pickup: true }, ['101', '102', '103', '104', '106', '107', '108']],
  ['for a postal code', { postalCode: '37280-030' }, ['105']],
  ['for the only postal code that a store serves', { postalCode: '13574300' }, ['101', '102', '106']],
  ['for the postal code after it', { postalCode: '13574301' }, ['101', '102']],
  ['for a point', { coordinates: { lat: -21.14, lng: -45.31 } }, ['104', '108']],
  ['for a postal code, even if pickup is requested', { pickup: true, postalCode: '37280030' }, ['105']],
  ['for a saved address', { addressId: '1001-work' }, ['103', '107']],
  ['for a postal code that no store serves', { postalCode: '99999999' }, []],
])('lists the stores %s', async (_, variables, expected) => {
  const { send } = await logIn(sandbox, 'ana@example.com');
  const { data } = await send(storesQuery, variables);
  // The sequence of the ids is compared as well.
  expect(data.stores.map(({ id }: { id: string }) => id)).toEqual(expected);
});

it('lists the units of a flag, and all without one', async () => {
  const unitsQuery =
    'query GetUnits($flag: String) { units(retailerFlagId: $flag) { _id id_erp mobile location { coordinates } } }';
  // This client doesn't log in, so units are available without a shopper.
  const send = sandboxClient(sandbox);
  const all = (await send(unitsQuery)).data.units;
  const some = (await send(unitsQuery, { flag: 'flag-emporio' })).data.units;
  expect(some).toHaveLength(2);
  expect(all.length).toBeGreaterThan(some.length);
  // At points like -21.14, -45.31 the latitude is the larger number, so this checks that it comes
  // before the longitude.
  for (const { location } of all) expect(location.coordinates[0]).toBeGreaterThan(location.coordinates[1]);
});
