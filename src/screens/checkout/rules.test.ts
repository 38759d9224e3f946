/*
 * Tests the checkout's rules as plain functions, without rendering a screen: checking and
 * converting a typed card, choosing what is sent with an order, and formatting the summary and its
 * total. The card tests start from one valid set of form values, and the validation cases replace
 * a single field of it. They run on a fixed clock, since expiry and birth dates are judged against
 * today.
 */
import { brandOf, cardOf, cardSchema, valuesOf } from './payment/card/cardRules';
import { cardVariables, onlineMethodOf } from './summary/order';
import { summaryLines } from './summary/summaryLines';
import { runningTotal } from './totals/totals';

/**
 * The values must stay valid together: a case that replaces one field can then only fail because
 * of that field. `valuesOf()` comes first, so that the typed values override the form's defaults.
 */
const typed = {
  ...valuesOf(),
  card_number: '4111 1111 1111 1111',
  name: 'João Dias',
  expiration_date: '03/40',
  cvv: '123',
  cpf: '111.222.333-96',
  birthday: '17/04/1988',
};

describe('a typed card', () => {
  // Months count from zero, so this is noon on 15 June 2030. That makes 06/30 the current month,
  // which is still accepted, and 05/30 a past one. A birthday on 14/06/2030 is yesterday and
  // passes, while 15/06/2030 is today and fails.
  beforeAll(() => jest.useFakeTimers({ now: new Date(2030, 5, 15, 12) }));
  afterAll(() => jest.useRealTimers());

  // The required length depends on the number: 14 digits pass for one starting with 3056, but not
  // for one starting with 4111. An unknown brand is accepted if its check digit fits, as with the
  // nines. The zeros would satisfy the checksum too, yet must be refused.
  test.each([
    ['card_number', '3056 9309 0259 04', undefined],
    ['card_number', '3782 8224 6310 005', undefined],
    ['card_number', '9999 9999 9999 9995', undefined],
    ['card_number', '4111 1111 1111 14', 'Digite os 16 números'],
    ['card_number', '4111 1111 1111 1112', 'Cartão inválido'],
    ['card_number', '0000 0000 0000 0000', 'Cartão inválido'],
    ['name', '123', 'Informe o nome impresso no cartão'],
    ['name', 'Ana', 'O nome deve ter ao menos 2 palavras'],
    ['expiration_date', '06/30', undefined],
    ['expiration_date', '05/30', 'Data inválida'],
    ['expiration_date', '13/31', 'Data inválida'],
    ['cvv', '12', 'Digite pelo menos 3 dígitos'],
    ['birthday', '31/02/1990', 'Data inválida'],
    ['birthday', '01/02/19', 'Data inválida'],
    ['birthday', '14/06/2030', undefined],
    ['birthday', '15/06/2030', 'A data de nascimento deve ser inferior a data atual'],
  ])('%s "%s": %s', async (field, text, expected) => {
    // Both outcomes become a plain value, so that valid and invalid cases share one assertion:
    // `undefined` or the message.
    const error = await cardSchema.validate({ ...typed, [field]: text }).then(
      () => undefined,
      ({ message }) => message,
    );
    expect(error).toBe(expected);
  });

  test('comes back into the form without its security code', () => {
    expect(cardOf(typed)).toMatchObject({ holderBirthDate: '1988-04-17', expiryMonth: 3, expiryYear: 2040 });
    // The name returns in capitals without its accent, and the other fields regain the punctuation
    // they were typed with.
    expect(valuesOf(cardOf(typed))).toEqual({ ...typed, name: 'JOAO DIAS', cvv: '' });
  });

  // The first digits are enough, so a brand can be found while the number is still being typed. An
  // unknown start gives an empty string.
  test('has the brand that its picture is named after', () =>
    expect(['3782', '3056 93', '6362 9700 00', '6062 8288', '0'].map(brandOf)).toEqual([
      'amex',
      'diners',
      'elo',
      'hipercard',
      '',
    ]));

  test('is sent with the order as digits, and only if the payment is by card', () => {
    const records = { cardResponse: { card: cardOf(typed), installments: 2 } };
    // With an online payment, a null method counts as a card payment too.
    for (const onlinePaymentMethod of ['CREDIT_CARD', 'PAGSEGURO', null] as const)
      expect(cardVariables({ paymentType: 'ONLINE', onlinePaymentMethod }, records)).toMatchObject({
        card: { cardNumber: '4111111111111111', holderDocument: '11122233396' },
        installments: 2,
      });
    // The stored card must stay out of the order here, although `records` still holds it.
    expect(cardVariables({ paymentType: 'ONLINE', onlinePaymentMethod: 'PIX' }, records)).toEqual({});
    expect(cardVariables({ paymentType: 'UPON_DELIVERY', onlinePaymentMethod: 'CREDIT_CARD' }, records)).toEqual({});
  });
});

// A missing payment type is treated as online. Only payment on delivery cancels a method left over
// on the cart.
test.each([
  ['ONLINE', 'PIX'],
  [null, 'PIX'],
  ['UPON_DELIVERY', null],
] as const)('with the payment type %s, Pix as the online method counts as %s', (paymentType, method) =>
  expect(onlineMethodOf({ paymentType, onlinePaymentMethod: 'PIX' })).toBe(method),
);

// Midnight UTC on 4 March is still 21:00 on 3 March at UTC-3. Converting to local time would
// therefore show the wrong day there.
test('the scheduled date is a calendar day', () => {
  const cart = {
    scheduledDate: '2024-03-04T00:00:00.000Z',
    initialScheduledTime: '08:00:00',
    finalScheduledTime: '12:30:00',
  };
  expect(summaryLines(cart)).toMatchObject({
    scheduledDate: expect.stringMatching(/^Seg.* - Dia 4$/),
    scheduledTimeInfo: '08:00 ~ 12:30',
  });
});

// In floating point, 0.1 + 0.2 is 0.30000000000000004, so `toBe(0.3)` also requires a sum without
// that rounding error. The 7.9 for shipping is left out.
test('a free-shipping coupon takes the shipping price off the total, but not the scheduling fee', () => {
  const charges = { shippingCost: 7.9, schedulingFee: 0.2 };
  expect(runningTotal({ cartTotalValue: 0.1, freeShippingCoupon: true }, charges)).toBe(0.3);
});
