/*
 * Checks the texts on an offer's card and details against the Brazilian wording: header, benefit,
 * price, limits, proportional price and dates. The tables run each kind from `examples` through
 * `cardTypeOf` and the text functions together, so a change to the order of its checks shows up
 * here too.
 */
import type { AppSaleFragment } from '@/api/types.generated';
import { cardTypeOf, OfferCardType } from './cardType';
import { examples, offerWith } from './examples';
import {
  activationText,
  benefitText,
  cardLimitText,
  dayAndMonth,
  detailsLimitText,
  headerText,
  priceOf,
  proportionalPrice,
} from './wording';

/**
 * The price to pay, the percentage cut from 14.99 to 14, and the former price, in the order in
 * which `priceText` joins them.
 */
const discounted = 'R$ 1.049,50 -14% R$ 1.234,56';
/**
 * A combo's name keeps its outer spaces, since `benefitText` returns it as it is. Points of 12.5
 * are cut to 12, while cashback keeps its fraction.
 */
const kinds: [OfferCardType, header: string, benefit: string, price: string][] = [
  ['RegularDiscount', 'Desconto', '', discounted],
  ['PercentageDiscount', 'Desconto', '-14%', discounted],
  ['DiscountWithMinimum', 'Desconto', '', discounted],
  ['TakePay', 'Leve e Pague', 'Leve 3 e Pague 2', 'R$ 19,90'],
  ['Combo', 'Combo', ' Combo café da manhã: café, pão e geleia ', 'R$ 14,90'],
  ['PointsOnly', 'Pontos', '+50% em pontos', ''],
  ['PointsWithPriceOne', 'Pontos', '+12% em pontos', 'R$ 19,90'],
  ['CashbackOnly', 'Cashback', '2.5% de Cashback', ''],
  ['CashbackWithPriceOne', 'Cashback', 'R$ 5,00 de Cashback', 'R$ 19,90'],
  ['Generic', 'Oferta', '', 'R$ 19,90'],
];

/**
 * Puts `priceOf` into one string for the tables. An offer without a price gives an empty string,
 * as `priceOf` returns null.
 */
function priceText(offer: AppSaleFragment) {
  const { price = '', discount } = priceOf(offer) ?? {};
  return discount ? `${price} -${discount.percentage}% ${discount.formerPrice}` : price;
}

// Compares the order as well, so a new kind needs its row at the same place as in `OfferCardType`.
test('every kind of offer has its row here', () =>
  expect(kinds.map(([kind]) => kind)).toEqual(Object.values(OfferCardType)));

test.each(kinds)('%s has the header "%s", the benefit "%s" and the price "%s"', (kind, header, benefit, price) => {
  const offer = examples[kind];
  expect(cardTypeOf(offer)).toBe(kind);
  expect([headerText(offer), benefitText(offer), priceText(offer)]).toEqual([header, benefit, price]);
});

/**
 * Offers that match more than one kind, or only seem to match one. A discounted price of 19.9
 * isn't below the price of 19.9, and one of 0 counts as missing, so both fall through to the later
 * checks.
 */
const cases: [about: string, offer: Partial<AppSaleFragment>, kind: OfferCardType][] = [
  [
    'a percentage and a discounted price',
    { type: 'percentage', discounted_price: 9, minimum_per_client: 2 },
    'PercentageDiscount',
  ],
  ['a "discount" that changes nothing', { discounted_price: 19.9 }, 'Generic'],
  ['a discounted price of 0', { discounted_price: 0, additional_points_rate: 10 }, 'PointsWithPriceOne'],
  ['a discounted price, but no price', { price: null, discounted_price: 9, cashback_absolute: 2 }, 'CashbackOnly'],
  ['a discount for one unit or more', { discounted_price: 9, minimum_per_client: 1 }, 'DiscountWithMinimum'],
  ['points and cashback', { additional_points_rate: 10, cashback_percentage: 5 }, 'PointsWithPriceOne'],
];
test.each(cases)('an offer with %s (%j) has the type %s', (_, offer, kind) =>
  expect(cardTypeOf(offerWith(offer))).toBe(kind),
);

// The discounted price is what's shown whenever it's set and there's a regular price, but the
// percentage and former price need a real reduction and a whole percent above 0. So 25 against
// 19.90 shows only R$ 25,00, and 17.80 with a percentage of 0 shows only R$ 17,80.
test('a price only shows a discount if there is one', () => {
  expect(priceText(offerWith({ price: null, discounted_price: 9 }))).toBe('');
  expect(priceText(offerWith({ discounted_price: 0 }))).toBe('R$ 19,90');
  expect(priceText(offerWith({ discounted_price: 25, discount_percentage: 10 }))).toBe('R$ 25,00');
  expect(priceText(offerWith({ discounted_price: 17.8, discount_percentage: 0 }))).toBe('R$ 17,80');
  expect(benefitText(offerWith({ type: 'percentage', discount_percentage: null }))).toBe('');
});

/**
 * A minimum of 1 is left out, but a maximum of 1 is a real limit. For "takepay" the maximum counts
 * sets: 2 sets of 3 make 6 units. The measure gets its plural "s" only if a limit is above 1, and
 * without a product type it's "unidade".
 */
const limits: [offer: Partial<AppSaleFragment>, card: string, short: string, details: string][] = [
  [{}, '', '', ''],
  [{ minimum_per_client: 1 }, '', '', ''],
  [
    { minimum_per_client: 2, maximum_per_client: 5 },
    'Mínimo 2 | Máximo 5 por CPF *',
    'Mín. 2 | Máx. 5 por CPF *',
    'Mínimo 2 | Máximo 5 unidades por CPF',
  ],
  [
    { type: 'takepay', take: 3, pay: 2, maximum_per_client: 2 },
    'Máximo 6 por CPF *',
    'Máx. 6 por CPF *',
    'Máximo 6 unidades por CPF',
  ],
  [{ type: 'takepay', take: 3, pay: 2 }, '', '', ''],
  [
    { minimum_per_client: 1, maximum_per_client: 1, product_type: 'WEIGHT' },
    'Máximo 1 por CPF *',
    'Máx. 1 por CPF *',
    'Máximo 1 quilograma por CPF',
  ],
  [
    { minimum_per_client: 2, product_type: null },
    'Mínimo 2 por CPF *',
    'Mín. 2 por CPF *',
    'Mínimo 2 unidades por CPF',
  ],
];
test.each(limits)('an offer with %j has the limits "%s", "%s" and "%s"', (fields, card, short, details) => {
  const offer = offerWith(fields);
  expect([cardLimitText(offer), cardLimitText(offer, 'short'), detailsLimitText(offer)]).toEqual([
    card,
    short,
    details,
  ]);
});

// Without a relative price, or without processing units at all, the text is empty rather than half
// filled.
test('the proportional price needs its amount, its unit and its price', () => {
  const units = {
    __typename: 'ProcessingUnits',
    packaging_unit: 'UN',
    quantity_packaging: 1,
    proportional_amount: 100,
    proportional_unit: 'GRAMAS',
    relative_price: 2.5,
  } as const;
  expect(proportionalPrice(offerWith({ processing_units: units }))).toBe('100 Gramas por R$ 2,50');
  expect(proportionalPrice(offerWith({ processing_units: { ...units, relative_price: null } }))).toBe('');
  expect(proportionalPrice(offerWith({}))).toBe('');
});

// The day is cut from the string without a `Date`, so no time zone can shift it. The activation
// time is written in local time: 17:05 UTC becomes 14:05 only if the tests run at UTC-3.
test('the end date and the activation time are formatted for Brazil', () => {
  expect(dayAndMonth('2031-03-31')).toBe('31/03');
  expect(activationText('2026-12-20T17:05:00Z')).toBe('Ativado 20/12 às 14:05');
  expect(activationText(null)).toBe('Ativado');
});
