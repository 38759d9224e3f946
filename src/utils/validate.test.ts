/*
 * Checks tax numbers with right and wrong check digits, wrong lengths and repeated digits.
 */
import { Validate } from './validate';

// The check digits of 111.111.111-11 do fit: the sums 54 and 65 both leave 10, which gives 1. Only
// the rule against repeated digits rejects it.
test.each([
  ['529.982.247-25', true],
  ['52998224725', true],
  ['529.982.247-24', false],
  ['529.982.247-35', false],
  // A remainder of 1 makes a check digit of 0.
  ['123.456.789-09', true],
  ['111.111.111-11', false],
  ['529982247251', false],
  ['11.222.333/0001-81', true],
  ['11222333000181', true],
  ['11.222.333/0001-82', false],
  ['11.222.333/0001-91', false],
  ['00.000.000/0001-91', true],
  ['22222222222222', false],
  ['', false],
])('document "%s": %s', (text, valid) => expect(Validate.cpfOrCnpj(text)).toBe(valid));

test('a CPF is not a valid CNPJ, and a CNPJ is not a valid CPF', () => {
  // Each fails on its length, 11 digits against 14.
  expect([Validate.cnpj('52998224725'), Validate.cpf('11222333000181')]).toEqual([false, false]);
});
