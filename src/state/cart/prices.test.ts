/*
 * Checks the cart's price arithmetic with tables of cases: unit prices, shown prices, the club's
 * saving, the value of a line and the limits on a quantity. `tiers` and `club` build the fields of
 * a row, and `priced` completes them to a product that costs 10 unless the row says otherwise. The
 * shown prices take two steps: what `specialPrices` finds is handed to `shownPrices`.
 */
import { lineValue } from './lines';
import { exceededLimit, limitsOf } from './limits';
import {
  clubDiscount,
  computeUnitPrice,
  specialPrices,
  useProductPrices as shownPrices,
  type CartProduct,
} from './prices';

const priced = (product: object) => ({ price: 10, priceWithDiscount: 0, ...product }) as CartProduct;
const tiers = (...pairs: number[][]) => ({
  wholesale: pairs.map(([minimunQuantity, price]) => ({ minimunQuantity, price })),
});
const club = (minimunQuantity: number, maximunQuantity: number) => ({
  clubSale: { minimunQuantity, maximunQuantity, price: 10, priceWithDiscount: 8 },
});
const half = { percentage: 50 };

// Beyond the maximum, 7 units cost 5 × 8 + 2 × 10 = 60, and 60 / 7 = 8.571… becomes 8.58. The sum
// 0.2 + 0.4 is slightly more than 0.6 in floating point, which mustn't push an average of exactly
// 9 up to 9.01.
test.each([
  ['a discount of 0 does not count', {}, 1, null, 10],
  ['a discount', { priceWithDiscount: 7.5 }, 1, null, 7.5],
  ['below the tiers', tiers([6, 9], [12, 8]), 5, null, 10],
  ['at a tier', tiers([6, 9], [12, 8]), 12, null, 8],
  ['the last tier of the list wins', tiers([12, 8], [6, 9]), 12, null, 9],
  ['tiers override the club', { ...tiers([6, 9]), ...club(0, 0) }, 2, null, 10],
  ['below the club’s minimum', club(3, 5), 2, null, 10],
  ['at the club’s maximum', club(3, 5), 5, null, 8],
  ['beyond the club’s maximum, the average is rounded up', club(3, 5), 7, null, 8.58],
  ['an average of whole cents stays', club(0, 0.3), 0.2 + 0.4, null, 9],
  ['a maximum of 0 does not count', club(3, 0), 40, null, 8],
  ['half a cent goes up', { price: 2.55 }, 1, half, 1.28],
  ['a variant of a tier', tiers([6, 8]), 6, half, 4],
])('unit price: %s', (_, product, quantity, variant, expected) =>
  expect(computeUnitPrice(priced(product), quantity, variant)).toBe(expected),
);

test.each([
  ['a discount', { priceWithDiscount: 7.5 }, 0, half, [5, 3.75]],
  ['a club price that isn’t reached', { ...club(3, 5), priceWithDiscount: 8 }, 2, null, [10, 0]],
  ['a club price without a minimum', club(0, 5), 0, null, [10, 8]],
  ['a club price of a variant', club(3, 5), 3, half, [5, 4]],
  ['a tier of a variant', tiers([6, 8]), 6, half, [5, 4]],
  ['below the tiers', tiers([6, 8]), 5, null, [10, 0]],
])('shown prices: %s', (_, fields, quantity, selectedVariant, [price, priceWithDiscount]) => {
  const product = priced(fields);
  // `specialPrices` leaves the variant's percentage out, so `shownPrices` needs the variant to
  // apply it, once.
  const applied = { ...specialPrices(product, quantity, selectedVariant), selectedVariant };
  expect(shownPrices(product, applied)).toEqual({ price, priceWithDiscount });
});

// Of 7 units, 5 save 10 − 8 = 2 each. With the half variant, 1.35 × 2 = 2.70 is halved to 1.35.
test.each([
  [club(3, 5), 2, null, null],
  [club(3, 5), 7, null, { units: 5, saved: 10 }],
  [club(0, 0), 1.35, half, { units: 1.35, saved: 1.35 }],
  [{ ...club(0, 0), ...tiers([6, 9]) }, 2, null, null],
])('the club’s discount says how many units get it (%#)', (product, quantity, variant, expected) =>
  expect(clubDiscount(priced(product), quantity, variant)).toEqual(expected),
);

test.each([
  [{ price: 10, discount: 2, quantity: 2 }, 16],
  [{ price: 2.55, discount: 0, quantity: 0.5 }, 1.28],
  [{ price: 6.99, discount: 0.7, quantity: 0.45 }, 2.83],
])('the line %j is worth %d', (line, value) => expect(lineValue(line)).toBe(value));

// A stock of 0 is a limit, a `limitSaleCart` of 0 isn't. When 6 exceeds both 4 and 5, the stock is
// reported.
test.each([
  [{ stock: 0.3 }, 0.2 + 0.1, undefined],
  [{ stock: 0 }, 1, 0],
  [{ stock: null, limitSaleCart: 0 }, 999, undefined],
  [{ stock: 5, limitSaleCart: 4 }, 5, 4],
  [{ stock: 5, limitSaleCart: 4 }, 6, 5],
])('with %j, the limit that %d exceeds is %s', (product, quantity, limit) =>
  expect(exceededLimit(limitsOf(product), quantity)?.quantity).toBe(limit),
);
