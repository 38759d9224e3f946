/*
 * Checks the dates, labels and section titles of coupons against exact texts.
 */
import { formatDateTime, inBrasilia, stateText, validity, walletSections } from './wording';

// The first two move to Brasília time and change day: 02:59 UTC is 23:59 the day before, and 22:30
// at -05:00 is 00:30 the day after. The third has no zone and stays. The start of the validity
// isn't moved, or it would read 29/02/24.
test.each([
  ['2024-03-06T02:59:00Z', '05/03/24 às 23:59'],
  ['2024-03-05T22:30:00-05:00', '06/03/24 às 00:30'],
  ['2024-03-05T23:30:00', '05/03/24 às 23:30'],
])('a coupon that expires at %s shows %s, also on its card', (expiresAt, formatted) => {
  expect(formatDateTime(inBrasilia(expiresAt))).toBe(formatted);
  expect(validity({ validityStartsAt: '2024-03-01T00:00:00Z', expiresAt })).toBe(
    `- Válido no período de: 01/03/24 - ${formatted.slice(0, 8)}`,
  );
});

const activeAt = '2024-03-05T14:30:00';
// Expiry outranks the other states, and a consumed coupon without a date falls back to its
// activation.
test.each([
  ['expired', { active: true, activeAt, consumedAt: activeAt }, 'Expirado'],
  ['consumed', { active: true, activeAt, consumedAt: '2024-03-07T09:00:00' }, 'Consumido 07/03/24 às 09:00'],
  ['consumed', { active: true, activeAt, consumedAt: null }, 'Ativado 05/03/24 às 14:30'],
  [undefined, { active: false, activeAt, consumedAt: null }, undefined],
] as const)('among %s coupons, %j is labelled %s', (type, coupon, text) => expect(stateText(coupon, type)).toBe(text));

// The last case counts 12 - 1 = 11 available coupons, though one is loaded.
test.each([
  [[true], 1, ['CUPOM ATIVO']],
  [[false], 1, ['1 CUPOM DISPONÍVEL']],
  [[true, false], 12, ['CUPOM ATIVO', '11 CUPONS DISPONÍVEIS']],
])('coupons %j of %i are listed under %j', (coupons, records, titles) => {
  expect(
    walletSections(
      coupons.map((active) => ({ active })),
      records,
    ).map(({ title }) => title),
  ).toEqual(titles);
});
