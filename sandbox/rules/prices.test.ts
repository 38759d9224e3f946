import { unitPrice } from './prices';

const plain = { price: 999, priceWithDiscount: null, wholesale: [], clubSale: null };
const tiers = [
  { minimunQuantity: 6, price: 900 },
  { minimunQuantity: 12, price: 800 },
];
const club = (minimunQuantity: number, maximunQuantity: number) => ({
  ...plain,
  clubSale: { price: 1000, priceWithDiscount: 800, discount: 20, endDate: '', minimunQuantity, maximunQuantity },
});

test.each([
  ['the plain price', plain, 1, 100, 999],
  ['the discounted price', { ...plain, priceWithDiscount: 899 }, 1, 100, 899],
  ['half the price for half a product, rounded up', plain, 1, 50, 500],
  ['the price below the first tier', { ...plain, wholesale: tiers }, 5, 100, 999],
  ['the first tier', { ...plain, wholesale: tiers }, 11, 100, 900],
  ["a variant's share of the second tier", { ...plain, wholesale: tiers }, 12, 80, 640],
  ["a tier's price rather than the club price", { ...club(0, 0), wholesale: tiers }, 6, 100, 900],
  ['the regular price below the club minimum', club(3, 5), 2, 100, 1000],
  ['the club price within its bounds', club(3, 5), 5, 100, 800],
  ['the average beyond the club maximum, rounded up', club(3, 5), 7, 100, 858],
  ['the average for a weight', club(0, 3), 3.15, 100, 810],
  ['the club price without bounds', club(0, 0), 1, 100, 800],
])('one unit costs %s', (_, product, quantity, percentage, expected) => {
  expect(unitPrice(product, quantity, percentage)).toBe(expected);
});
