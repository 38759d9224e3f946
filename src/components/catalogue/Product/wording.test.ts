/*
 * Checks the texts for special prices and the countdown to an expiry date, with tables of inputs
 * and expected results.
 */
import type { CartProduct, Variant } from '@/state/cart/CartContext';
import { expiryOf, specialPriceTexts } from './wording';

const club = (minimunQuantity: number, maximunQuantity: number) => ({
  clubSale: { minimunQuantity, maximunQuantity, priceWithDiscount: 8 },
});
const wholesale = [{ minimunQuantity: 12, price: 2.55 }];

// A bound of 0 means no bound. The last row has both kinds of price: half of 2.55 is 1.275, shown
// as 1,28, and wholesale comes first.
test.each([
  [club(0, 0), 100, []],
  [club(3, 0), 100, ['R$ 8,00 a partir de 3 UN']],
  [{ ...club(0, 5), unitOfMeasurement: { abbreviation: 'kg' } }, 100, ['R$ 8,00 até 5 kg']],
  [{ ...club(3, 5), wholesale }, 50, ['R$ 1,28 a partir de 12 UN', 'R$ 4,00 entre 3 e 5 UN']],
])('the special prices of %j, at %d%% of the price, read %j', (product, percentage, texts) =>
  expect(specialPriceTexts(product as CartProduct, { percentage } as Variant)).toEqual(texts),
);

// Months count from 0 in `new Date`, so 2 is March. The late hour proves that whole days are
// counted.
test.each([
  ['2026-03-10T00:00:00.000Z', { daysLeft: 0, date: '10/03/26' }],
  ['2026-04-01', { daysLeft: 22, date: '01/04/26' }],
  ['2026-03-09', null],
  [null, null],
])('late on 10 March, the expiry date %j gives %j', (date, expiry) =>
  expect(expiryOf(date, new Date(2026, 2, 10, 23, 30))).toEqual(expiry),
);
