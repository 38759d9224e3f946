/*
 * Checks the cart's rules at the edges of their ranges, including sums such as 0.1 + 0.7, which
 * floating point makes 0.7999999999999999.
 */
import { cartWarning, freeShippingProgress, freightPrice } from './rules';

/**
 * Each row is [from, to, price].
 */
const bands = (...rows: number[][]) => ({ deliveryValues: rows.map(([from, to, price]) => ({ from, to, price })) });

// 50 lies in both bands, so the lower price, 8, wins; 80.01 lies in neither and ships free.
test.each([
  [49.99, 12],
  [50, 8],
  [0.1 + 79.9, 8],
  [80.01, 0],
])('a cart of %d pays %d for shipping', (total, price) =>
  expect(freightPrice(bands([0, 50, 12], [50, 80, 8]), total)).toBe(price),
);

// 600 - 100 is 500, just within the limit, and 100 / 600 rounds to 17 percent.
test.each([
  [600, 100, { missing: 500, progress: 17 }],
  [600, 99.99, undefined],
  [0.8, 0.1 + 0.7, undefined],
  [0, 10, undefined],
])('free shipping from %d, with %d in the cart: %j', (from, total, expected) =>
  expect(freeShippingProgress([bands([900, 9999, 0]), bands([from, 9999, 0])], total)).toEqual(expected),
);

test.each([
  ['DELIVERY', 0.1 + 0.7, undefined],
  ['DELIVERY', 0.79, expect.stringContaining('Faltam somente R$ 0,01')],
  ['DELIVERY', 0, undefined],
  ['PICK_UP', 5, 'Tipo de entrega indisponível para a loja selecionada.'],
] as const)(
  'the warning for %s with a cart of %d, at a store that only offers deliveries from R$ 0,80',
  (type, total, warning) =>
    expect(cartWarning([{ deliveryType: 'DELIVERY', minPrice: 0.8 }], type, total)).toEqual(warning),
);
