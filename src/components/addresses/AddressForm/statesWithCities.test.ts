/*
 * Checks the table built from the generated municipalities: its totals, the values of its states
 * and the order of cities.
 */
import { citiesOf, statesWithCities } from './statesWithCities';

test('the table has all 5,570 municipalities of the 27 states', () => {
  const codes = statesWithCities.flatMap(({ cities }) => cities.map(({ value }) => value));
  // The set would be smaller than the list if a code occurred twice.
  expect([statesWithCities.length, codes.length, new Set(codes).size]).toEqual([27, 5570, 5570]);
  expect(statesWithCities.slice(0, 7).map(({ label, value, cities }) => [label, value, cities.length])).toEqual([
    ['AC', 53, 22],
    ['AL', 1651, 102],
    ['AM', 75, 62],
    ['AP', 296, 16],
    ['BA', 1828, 417],
    ['CE', 892, 184],
    ['DF', 5570, 1],
  ]);
  expect(citiesOf('5570')).toEqual([{ value: 5300108, label: 'Brasília' }]);
});

test('cities are sorted regardless of accents', () => {
  // By plain character codes, 'Á' would come after every unaccented letter.
  const names = citiesOf('2245').map(({ label }) => label);
  expect(names.indexOf('Água Boa')).toBeLessThan(names.indexOf('Aguanil'));
});
