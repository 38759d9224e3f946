import type { ShippingMethod } from '../data/checkout';
import type { ProductRecord } from '../data/productRecord';

/* Whole cents in, whole cents out; halves go up. */

export const percent = (cents: number, percentage: number) => Math.round((cents * percentage) / 100);

/** Weights have three decimals. Calculating in whole grams avoids floating-point errors. */
export const thousandths = (quantity: number) => Math.round(quantity * 1000);

const times = (cents: number, quantity: number) => Math.round((cents * thousandths(quantity)) / 1000);

export const sumOf = (lines: { price: number; discount?: number; quantity: number }[]) =>
  lines.reduce((sum, { price, discount = 0, quantity }) => sum + times(price - discount, quantity), 0);

type Priced = Pick<ProductRecord, 'price' | 'priceWithDiscount' | 'wholesale' | 'clubSale'>;

function fullPrice({ price, priceWithDiscount, wholesale, clubSale }: Priced, quantity: number) {
  const start = clubSale?.price || priceWithDiscount || price;
  if (wholesale.length) return wholesale.findLast((tier) => tier.minimunQuantity <= quantity)?.price ?? start;
  if (!clubSale) return start;

  const { minimunQuantity: minimum, maximunQuantity: maximum, priceWithDiscount: clubPrice } = clubSale;
  if (quantity < minimum) return start;
  if (!maximum || quantity <= maximum) return clubPrice;
  // The units beyond the maximum cost the full price: the unit price is the average, rounded up.
  const [all, cheap] = [thousandths(quantity), thousandths(maximum)];
  return Math.ceil((cheap * clubPrice + (all - cheap) * clubSale.price) / all);
}

/** The unit price for this quantity in the cart. `percentage` is the variant's share of the full price. */
export const unitPrice = (product: Priced, quantity: number, percentage = 100) =>
  percent(fullPrice(product, quantity), percentage);

export const freightOf = ({ freight }: ShippingMethod, items: number) =>
  freight.find(({ from, to }) => items >= from && items <= to)!.price;
