/*
 * Checks the two formats without a currency symbol: one keeps all decimals, the other has exactly
 * two.
 */
import { formatMonetary, formatNumber } from './formatNumber';

test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1.000'],
  [-1234, '-1.234'],
  [1234567, '1.234.567'],
  [1234.5, '1.234,5'],
  [0.12345, '0,12345'],
])('the number %d is formatted as %s', (value, text) => expect(formatNumber(value)).toBe(text));

// `toFixed(2)` rounds before `currency` does. 1.005 is stored as slightly less and becomes "1.00",
// whereas `currency(1.005)` gives 1,01; 0.125 is stored exactly and rounds up.
test.each([
  [0, '0,00'],
  [5, '5,00'],
  [0.125, '0,13'],
  [1.005, '1,00'],
  [1000, '1.000,00'],
  [-1234.5, '-1.234,50'],
  [1234567.89, '1.234.567,89'],
])('the amount %d is formatted as %s', (value, text) => expect(formatMonetary(value)).toBe(text));
