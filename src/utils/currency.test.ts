/*
 * Checks the formatting of amounts with the default options and with other ones, including input
 * that isn't a number.
 */
import { currency } from './currency';

// -0.001 rounds to 0.00, so its minus sign is dropped. Empty separators fall back to "." and ",",
// but an empty symbol also removes the space after it.
test.each([
  [1234.5, {}, 'R$ 1.234,50'],
  ['1234.5', {}, 'R$ 1.234,50'],
  [-1, {}, 'R$ -1,00'],
  [1000000, {}, 'R$ 1.000.000,00'],
  [999.999, {}, 'R$ 1.000,00'],
  [1.005, {}, 'R$ 1,01'],
  [0.1 + 0.2 - 0.3, {}, 'R$ 0,00'],
  [-0.001, {}, 'R$ 0,00'],
  [undefined, {}, 'R$ 0,00'],
  ['grátis', {}, 'R$ 0,00'],
  [25, { decimal: 0 }, 'R$ 25'],
  [1234.5, { currencySymbol: '' }, '1.234,50'],
  [1234.5, { currencySymbol: 'US$', groupSeparator: ',', decimalSeparator: '.' }, 'US$ 1,234.50'],
  [1234.5, { groupSeparator: '', decimalSeparator: '' }, 'R$ 1.234,50'],
])('%s with %j is %s', (amount, options, text) => expect(currency(amount, options)).toBe(text));
