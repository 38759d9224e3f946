/*
 * Checks how units are grouped, counted, filtered and sorted by place, and how a search matches
 * names. The five fixtures cover what the functions have to cope with: a city name found in two
 * states, units without coordinates, and one without an address.
 */
import { matchesName } from '@/components/stores/places';
import { citiesOf, hasMultipleCities, hasMultipleStates, sortUnits, statesOf } from './places';

/**
 * Coordinates are given as latitude, then longitude.
 */
const unit = (name: string, state: string | null, city: string | null, coordinates?: number[]) => ({
  name,
  address_components: { federative_unit_name: state, city_name: city } as never,
  location: coordinates ? ({ coordinates } as never) : null,
});
const units = [
  unit('Vila Lagoa', 'São Paulo', 'Santa Aurora', [-22.31, -47.62]),
  unit('Vila Bosque', 'São Paulo', 'Porto Jacarandá', [-22.44, -47.48]),
  unit('Vila Centro', 'São Paulo', 'Santa Aurora'),
  unit('Vila Matriz', 'Minas Gerais', 'Santa Aurora', [0, -45.32]),
  { name: 'Vila sem endereço', address_components: null, location: null },
];
const names = (list: { name: string }[]) => list.map(({ name }) => name);

test('states and cities count their units', () => {
  expect(statesOf(units)).toEqual([
    { name: 'Minas Gerais', count: 1 },
    { name: 'São Paulo', count: 3 },
  ]);
  expect(citiesOf(units, 'São Paulo')).toEqual([
    { name: 'Porto Jacarandá', count: 1 },
    { name: 'Santa Aurora', count: 2 },
  ]);
  // Without a state, cities of the same name are merged: two units in São Paulo and one in Minas
  // Gerais make three.
  expect(citiesOf(units)[1]).toEqual({ name: 'Santa Aurora', count: 3 });
});

// Cities are compared by name alone, so one name in two states is a choice of states but not of
// cities. A unit without an address counts as a different place from one that has it.
test.each([
  ['none', undefined, false, false],
  ['one city', [units[0]!, units[2]!], false, false],
  ['two cities of one state', [units[0]!, units[1]!], false, true],
  ['cities of one name in two states', [units[0]!, units[3]!], true, false],
  ['one without an address', [units[0]!, units[4]!], true, true],
])('whether there is a choice of states and cities: %s', (_, list, states, cities) =>
  expect([hasMultipleStates(list), hasMultipleCities(list)]).toEqual([states, cities]),
);

test('units are sorted by distance if it is known, otherwise by name', () => {
  expect(names(sortUnits(units, {}))).toEqual([
    'Vila Bosque',
    'Vila Centro',
    'Vila Lagoa',
    'Vila Matriz',
    'Vila sem endereço',
  ]);
  // The point is exactly that of Vila Lagoa, hence the distance 0. Vila Bosque lies 0.13° and
  // 0.14° away, about 20 km.
  const near = sortUnits(units, { from: { latitude: -22.31, longitude: -47.62 } });
  expect(names(near).slice(0, 3)).toEqual(['Vila Lagoa', 'Vila Bosque', 'Vila Centro']);
  // Units without a usable distance come last; that includes Vila Matriz, whose latitude is 0.
  expect(near.map(({ distance }) => distance && Math.round(distance / 1000))).toEqual([
    0,
    20,
    undefined,
    undefined,
    undefined,
  ]);
  // Another state has a city of the same name.
  expect(names(sortUnits(units, { state: 'São Paulo', city: 'Santa Aurora' }))).toEqual(['Vila Centro', 'Vila Lagoa']);
});

// The search ignores case but not accents.
test.each([
  ['SÃO', true],
  ['sao', false],
  ['', true],
])('São Paulo is found by "%s": %s', (search, found) => expect(matchesName(search)({ name: 'São Paulo' })).toBe(found));
