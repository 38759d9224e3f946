/*
 * Checks which texts count as a username, and how a valid one is cleaned, classified and labelled
 * for shoppers.
 */
import { cleanUsername, usernameSchema, usernameType, validatedUsername } from './username';

test.each([
  ['529.982.247-25', '52998224725', 'CPF', 'CPF 529.982.247-25'],
  ['44.555.666/0001-81', '44555666000181', 'CNPJ', 'CNPJ 44.555.666/0001-81'],
  ['  Ana.Moura@example.com ', 'Ana.Moura@example.com', 'EMAIL', 'E-mail Ana.Moura@example.com'],
])('%j is sent as %s and recognised as a %s', async (typed, sent, type, label) => {
  await expect(usernameSchema().isValid({ username: typed })).resolves.toBe(true);
  expect(cleanUsername(typed)).toBe(sent);
  expect(usernameType(sent)).toBe(type);
  expect(validatedUsername(sent)).toBe(label);
});

// The near misses each break one rule: a letter before a valid CPF, a last digit of 6 in place of
// 5, one digit repeated, and ten digits instead of eleven.
test.each(['', ' ', 'ana', 'ana@example', 'a529.982.247-25', '529.982.247-26', '111.111.111-11', '5299822472'])(
  '%j is not a username',
  (username) => expect(usernameSchema().isValid({ username })).resolves.toBe(false),
);

test('if companies can’t register, a CNPJ is not a username', () =>
  expect(usernameSchema(false).isValid({ username: '44.555.666/0001-81' })).resolves.toBe(false));
