/*
 * Checks the rules behind the delivery mode screen as plain functions, without rendering: the type
 * it starts with, the query variables, the order of stores and the first list shown. The tables
 * feed small literal inputs straight to the functions, and one set of stores serves both the
 * sorting and the grouping tests.
 */
import { statesOf } from '../storePlaces';
import { firstDeliveryType, levelOf, offeredType, sortStores, storesVariables } from './modeRules';

// The third row passes through both functions: without an address firstDeliveryType gives PICK_UP,
// which offeredType turns back into DELIVERY because the company has no pickup.
test.each([
  [null, true, true, true, 'DELIVERY'],
  [null, true, true, false, 'PICK_UP'],
  [null, true, false, false, 'DELIVERY'],
  ['PICK_UP', true, true, true, 'PICK_UP'],
  ['PICK_UP', true, false, true, 'DELIVERY'],
  ['DELIVERY', false, true, true, 'PICK_UP'],
] as const)(
  'current type %s, delivery offered %s, pickup offered %s, has an address %s: the screen starts with %s',
  (favorite, hasStoresWithDelivery, hasStoresWithPickUp, hasAddress, type) => {
    const company = { hasStoresWithDelivery, hasStoresWithPickUp };
    expect(offeredType(firstDeliveryType(favorite, company, hasAddress), company)).toBe(type);
  },
);

const place = { postalCode: '13570120', coordinates: { lat: -22, lng: -47 } };
// An empty id counts as no id, so the third row searches by coordinates and postal code.
test.each([
  ['PICK_UP', { id: 'a', ...place }, { pickup: true }],
  ['DELIVERY', { id: 'a', ...place }, { addressId: 'a' }],
  ['DELIVERY', { id: '', ...place }, place],
  ['DELIVERY', null, undefined],
] as const)('%s to %j queries %j', (type, address, variables) =>
  expect(storesVariables(type, address)).toEqual(variables),
);

/**
 * Omitting lat gives null coordinates, and so a store without a distance. The name doubles as the
 * id, which is why favoriteId can be 'b'.
 */
const store = (name: string, state: string, lat?: number) => ({
  id: name,
  name,
  coordinates: lat ? { lat, lng: -47 } : null,
  address: { city: { name: 'Aurora', state: { name: state } } },
});
const stores = [store('far', 'Pará', -23), store('b', 'Pará'), store('a', 'Paraná'), store('near', 'Pará', -22)];

// From latitude -22, 'near' is at distance zero and 'far' one degree away; 'a' and 'b' have no
// distance and follow by name. As the favorite, 'b' comes first even so.
test.each([
  [{ place: {} }, 'a b far near'],
  [{ place: {}, from: { latitude: -22, longitude: -47 } }, 'near far a b'],
  [{ place: {}, from: { latitude: -22, longitude: -47 }, favoriteId: 'b' }, 'b near far a'],
  [{ place: { state: 'Paraná', city: 'Aurora' } }, 'a'],
])('%j lists %s', (options, names) =>
  expect(sortStores(stores, options).map(({ store }) => store.name)).toEqual(names.split(' ')),
);

// Two state codes without names leave nothing to show as states, so the choice moves on to the two
// cities.
test.each([
  [{ SP: 'São Paulo', MG: 'Minas Gerais' }, 'select_state'],
  [{ SP: null, MG: null }, 'select_city'],
])('for stores in the states %j, the first list is "%s"', (states, level) => {
  const stores = Object.entries(states).map(([federativeUnit, name]) => ({
    id: federativeUnit,
    address: { city: { name: `Aurora ${federativeUnit}`, state: { federativeUnit, name } } },
  }));
  expect(levelOf('PICK_UP', stores, {})).toBe(level);
});

// The fourth letters decide: plain 'a' has a lower character code than 'á', so 'Paraná' precedes
// 'Pará' until localeCompare is passed.
test('states are sorted by character code unless a comparison is given', () => {
  expect(statesOf(stores).map(({ name }) => name)).toEqual(['Paraná', 'Pará']);
  expect(statesOf(stores, (a, b) => a.localeCompare(b))[0]).toEqual({ name: 'Pará', count: 3 });
});
