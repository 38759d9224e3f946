/*
 * Checks the raffle rules that need no screen: how numbers and participation rules are worded,
 * which draw comes next, what a prize's picture says and who has won. The functions are called
 * directly with small tables of input and expected output. Dates are passed in as text, so the
 * results don't depend on the day of the run.
 */
import { nextDraw, overlayOf, resultOf, type Prize } from './detail/draws';
import { howToParticipate, registerNumber } from './wording';

// The number with 23 digits is too long for a JavaScript number to hold exactly, so the digits
// must be grouped as text.
test.each([
  ['123456', '123.456'],
  ['12345678901234567890123', '12.345.678.901.234.567.890.123'],
  ['04.012345/2024', '04.012345/2024'],
  [4000213, '4.000.213'],
  [null, ''],
])('the registration number %s is shown as "%s"', (text, shown) => expect(registerNumber(text)).toBe(shown));

// The columns are the type, the acceleration's operation and value, the limit per coupon and the
// expected words. The value is 3 throughout: it reads "R$ 3,00" as an amount and "3 unidades" as a
// quantity.
test.each([
  ['BY_COUPON_TOTAL_VALUE', null, null, null, 'um cupom a cada R$ 3,00 em compras.'],
  ['BY_COUPON_TOTAL_VALUE', null, null, 1, 'um número da sorte a cada compra'],
  ['BY_COUPON_TOTAL_VALUE', null, null, 4, '4 números da sorte a cada compra'],
  ['BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT', 'ADD', 1, 1, 'ganhe 1 números da sorte extras'],
  ['BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT', 'MULTIPLY', 1, null, 'ganhe 1 número da sorte.'],
  ['BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT', 'MULTIPLY', 2, null, 'ganhe 2 vezes mais'],
  ['BY_SELECTED_ITEMS_QUANTITY', null, null, 1, 'a cada 3 unidades'],
] as const)(
  'the description of the rule %s, %s %s, at most %s, contains "%s"',
  (type, acceleration_operation, acceleration_value, max_numbers_per_coupon, words) => {
    const rules = { type, acceleration_operation, acceleration_value, value: 3 };
    expect(howToParticipate({ rules, max_numbers_per_coupon })).toContain(words);
  },
);

/**
 * The day goes into the date without padding, so it needs two digits.
 */
const draw = (day: number, status: Prize['status'] = 'AWAITING_RAFFLE_DATE') => ({
  raffle_date: `2024-03-${day}T00:00:00Z`,
  status,
});

// The prizes needn't be in order: of the 20th and the 15th, the earlier is taken. Once the 15th is
// given, the 20th is the "próximo" draw and no longer the "primeiro".
test.each([
  [[draw(15)], { label: 'Data do sorteio:', date: '15/03/2024' }],
  [[draw(20), draw(15)], { label: 'Data do primeiro sorteio:', date: '15/03/2024' }],
  [[draw(20), draw(15, 'GIVEN')], { label: 'Data do próximo sorteio:', date: '20/03/2024' }],
  [[draw(15, 'PROCESSING_WINNERS')], undefined],
])('the next draw of %j is %j', (prizes, next) => expect(nextDraw(prizes)).toEqual(next));

// Before the draw there is no overlay, so both words are undefined. On the day itself the status
// makes no difference; afterwards it decides the description.
test.each([
  [draw(16), undefined, undefined],
  [draw(15), 'DIA DO SORTEIO', 'LOGO'],
  [draw(15, 'GIVEN'), 'DIA DO SORTEIO', 'LOGO'],
  [draw(14, 'PROCESSING_WINNERS'), 'PRÊMIO SORTEADO', 'LOGO'],
  [draw(14, 'GIVEN'), 'PRÊMIO SORTEADO', 'TOQUE'],
])('on the 15th, the picture of %j says %s, %s…', (prize, ...words) => {
  const overlay = overlayOf(prize, '2024-03-15');
  expect([overlay?.title, overlay?.description.split(' ')[0]]).toEqual(words);
});

// Punctuation doesn't count in the comparison. "***" has no digits and null no number, and neither
// may pass for a match.
test.each([
  ['111.222.333-96', '11122233396', 'winner'],
  ['11122233396', '11122233397', 'lose'],
  ['***', '', 'lose'],
  [null, null, 'lose'],
])('the winner %s and the shopper %s: %s', (document_no, own, result) =>
  expect(resultOf([{ document_no }], own)).toBe(result),
);

// The cast gets a type past the compiler that the enum doesn't have.
test('a rule of an unknown type has no description', () => {
  const rules = { type: 'BY_VISITS' as never, acceleration_operation: null, acceleration_value: null, value: 3 };
  expect(howToParticipate({ rules, max_numbers_per_coupon: null })).toBe('');
});
