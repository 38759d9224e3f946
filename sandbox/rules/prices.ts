import type { ShippingMethod } from '../data/checkout';
import type { ProductRecord } from '../data/productRecord';

/* All amounts are whole cents; halves are rounded up. */

export const percent = (cents: number, percentage: number) => Math.round((cents * percentage) / 100);

/** Converts a quantity to thousandths, such as grams: whole numbers avoid floating-point errors. */
export const thousandths = (quantity: number) => Math.round(quantity * 1000);

const multiply = (cents: number, quantity: number) => Math.round((cents * thousandths(quantity)) / 1000);

export const sumOf = (lines: { price: number; discount?: number; quantity: number }[]) =>
  lines.reduce((sum, { price, discount = 0, quantity }) => sum + multiply(price - discount, quantity), 0);

type Priced = Pick<ProductRecord, 'price' | 'priceWithDiscount' | 'wholesale' | 'clubSale'>;

function priceForQuantity({ price, priceWithDiscount, wholesale, clubSale }: Priced, quantity: number) {
  const regularPrice = clubSale?.price || priceWithDiscount || price;
  if (wholesale.length) return wholesale.findLast((tier) => tier.minimunQuantity <= quantity)?.price ?? regularPrice;
  if (!clubSale) return regularPrice;

  const { minimunQuantity: minimum, maximunQuantity: maximum, priceWithDiscount: clubPrice } = clubSale;
  if (quantity < minimum) return regularPrice;
  if (!maximum || quantity <= maximum) return clubPrice;
  // The units beyond the maximum cost the regular price: the unit price is the average, rounded up.
  const [total, reduced] = [thousandths(quantity), thousandths(maximum)];
  return Math.ceil((reduced * clubPrice + (total - reduced) * clubSale.price) / total);
}

/** Returns the unit price for this quantity in the cart. `percentage` is the variant's share of the price. */
export const unitPrice = (product: Priced, quantity: number, percentage = 100) =>
  percent(priceForQuantity(product, quantity), percentage);

export const freightOf = ({ freight }: ShippingMethod, items: number) =>
  freight.find(({ from, to }) => items >= from && items <= to)!.price;
