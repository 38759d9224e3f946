/*
 * Checks the cashback rules with tables of literal values and without rendering a screen. Each row
 * of the first table sends one balance through the status, the amount and both header texts, so
 * that they are tested together. The expected texts are the Portuguese translations, and the
 * expected times need a time zone three hours behind UTC.
 */
import { renderHook } from '@testing-library/react-native';
import { keyFromData, translate } from '@/translations';
import { activationSchema, afterTyping, wholeCents } from './activation/amount';
import { bottomText, shownAmount, statusOf, useTopTextProps, type Balance } from './status';
import { amountBadge, byYear, eventTitle } from './tabs/history';

/**
 * The overrides are spread last, so a row can replace any default.
 */
const balance = (activated_amount: number, inactivated_amount: number, overrides = {}) =>
  ({
    activated_amount,
    inactivated_amount,
    is_locked: false,
    activated_at: null,
    next_expiration: null,
    ...overrides,
  }) as Balance;
/**
 * The date counts as a calendar day and reads 15/03, whereas the same text as activated_at is an
 * instant and reads 14/03 at 21:00.
 */
const expiring = (value: number) => ({ next_expiration: { value, date: '2024-03-15T00:00:00Z' } });

test.each([
  [balance(0, 0), 'NO_BALANCE', 0, 'SALDO TOTAL:', undefined],
  [balance(0, 1, { is_locked: true }), 'AVAILABLE_TO_ACTIVATE', 1, 'SALDO TOTAL:', 'DE R$ 1,00 DISPONÍVEL'],
  [balance(0, 9, expiring(1)), 'AVAILABLE_TO_ACTIVATE', 9, 'SALDO TOTAL:', 'R$ 1,00 VAI VENCER EM 15/03/2024'],
  [balance(0, 9, expiring(0.5)), 'AVAILABLE_TO_ACTIVATE', 9, 'SALDO TOTAL:', 'R$ 0,50 VÃO VENCER EM 15/03/2024'],
  [balance(30, 20, expiring(1)), 'ACTIVATED', 30, 'SALDO TOTAL:', 'DE R$ 50,00 DISPONÍVEIS'],
  [
    balance(5, 0, { is_locked: true, activated_at: '2024-03-15T00:00:00Z' }),
    'ACTIVATED_LOCKED',
    5,
    'Ativado em 14/03 às 21:00',
    undefined,
  ],
])('the balance %j is %s', async (given, ...expected) => {
  const status = statusOf(given);
  const { children, i18nProps } = (await renderHook(() => useTopTextProps(status, given))).result.current;
  expect([status, shownAmount(given), translate(children, i18nProps), bottomText(status, given)?.text]).toEqual(
    expected,
  );
});

test('the latest year comes first, its events in the order received; midnight UTC keeps its year', () => {
  // Midnight UTC is taken as a plain date and stays in 2024. One hour later is an instant, which
  // is still 22:00 on 31 December 2023 locally.
  const dates = ['2023-05-01', '2024-01-01T00:00:00Z', '2024-01-01T01:00:00Z', '2024-06-01'];
  const years = byYear(dates.map((date) => ({ date })));
  expect(years.map(({ title, data }) => [title, data.map(({ date }) => dates.indexOf(date))])).toEqual([
    ['2024', [1, 3]],
    ['2023', [0, 2]],
  ]);
});

// The sign decides first: the type only changes the colour of amounts that aren't positive.
test.each([
  ['ADJUSTMENT', 5, '+ R$ 5,00', 'success.color'],
  ['ADJUSTMENT', -5, '- R$ 5,00', 'danger.color'],
  ['USED', -5, '- R$ 5,00', 'gray.800'],
] as const)('%s of %d reads %s', (type, value, text, color) =>
  expect(amountBadge({ type, value })).toMatchObject({ text, color }),
);

test('an event of an unknown type gets a general title', () => {
  // GIFT isn't a known type; the cast lets it through the compiler as the back end might send it.
  const titles = ['USED', 'GIFT'].map((type) => translate(keyFromData(eventTitle({ type: type as 'USED' }))));
  expect(titles).toEqual(['Usado', 'Movimentação']);
});

// 1.15 * 100 is 114.99999999999999 in floating point, so rounding down alone would give 1.14.
test.each([
  [12.345, 12.34],
  [19.99, 19.99],
  [1.15, 1.15],
  [0.009, 0],
])('of %d, %d can be activated', (amount, cents) => expect(wholeCents(amount)).toBe(cents));

// All digits are read as cents: "0,123" is 123 cents. "1.234.567,8" gives 123.456,78, which is
// over nine characters but shorter than the current text, so it's accepted.
test.each([
  ['0,12', '0,123', '1,23'],
  ['12,34', '12,3', '1,23'],
  ['12,34', '', '0,00'],
  ['99.999,99', '99.999,999', '99.999,99'],
  ['1.234.567,89', '1.234.567,8', '123.456,78'],
])('%s changed to "%s" shows %s', (current, typed, next) => expect(afterTyping(current, typed)).toBe(next));

test.each([
  ['0,00', 'O valor inserido deve ser maior que R$ 0,00'],
  ['19,99', undefined],
  ['20,00', 'O valor inserido deve ser igual ou inferior a R$ 19,99'],
])('with 19,99 available, the amount %s has the error: %s', (text, error) =>
  expect(activationSchema(19.99)(text)).toBe(error),
);
