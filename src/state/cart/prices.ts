import { blend, difference, percentOf, roundQuantity, times, toCents } from '@/utils/money';
import type { CartProduct, Variant } from './CartContext';

export type { CartProduct };
type Priced = Partial<Pick<CartProduct, 'price' | 'priceWithDiscount' | 'wholesale' | 'clubSale'>>;
type ClubSale = NonNullable<Priced['clubSale']>;
type Share = Pick<Variant, 'percentage'> | null | undefined;

/** What a variant makes of a price; without one the price stays. */
export const getPercentagePrice = (price: number | null | undefined, variant: Share) =>
  percentOf(price, variant?.percentage ?? 100);

/** A bound of 0 is none. */
const isWithin = ({ minimunQuantity, maximunQuantity }: ClubSale, quantity: number) =>
  quantity >= (minimunQuantity ?? 0) && quantity <= (maximunQuantity || Infinity);

function fullPrice({ price, priceWithDiscount, wholesale, clubSale }: Priced, quantity: number) {
  const start = clubSale?.price || priceWithDiscount || price;
  // The last tier in the list's order wins, whatever the thresholds; a club sale then takes no part.
  if (wholesale?.length) return wholesale.findLast((tier) => (tier.minimunQuantity ?? 0) <= quantity)?.price ?? start;
  if (!clubSale) return start;
  if (isWithin(clubSale, quantity)) return clubSale.priceWithDiscount;

  const maximum = clubSale.maximunQuantity;
  if (!maximum || quantity < maximum) return start;
  return blend(
    { price: clubSale.priceWithDiscount, quantity: maximum },
    { price: clubSale.price, quantity: quantity - maximum },
  );
}

/** What one unit costs in a cart that holds so many. */
export const computeUnitPrice = (product: Priced, quantity = 0, variant?: Share) =>
  getPercentagePrice(fullPrice(product, roundQuantity(quantity)), variant);

/** How many units of a line get the club's price, and what that saves; null where none does. */
export function clubDiscount({ clubSale, wholesale }: Priced, quantity: number, variant?: Share) {
  if (!clubSale || wholesale?.length || quantity <= 0 || quantity < (clubSale.minimunQuantity ?? 0)) return null;
  const units = Math.min(quantity, clubSale.maximunQuantity || Infinity);
  const saved = times(difference(clubSale.price, clubSale.priceWithDiscount), units);
  return { units, saved: getPercentagePrice(saved, variant) };
}

/** The special prices that this quantity has reached, before the variant takes its share. */
export function reachedPrices(product: Priced, quantity: number, variant?: Share) {
  const { wholesale, clubSale } = product;
  const unitPrice = computeUnitPrice(product, quantity);
  const special = toCents(unitPrice) === toCents(product.price) ? null : unitPrice;
  const isWhole = (variant?.percentage ?? 100) === 100;
  return {
    wholeSalePrice: wholesale?.length && quantity > 0 ? special : null,
    clubSalePrice: clubSale && isWithin(clubSale, quantity) ? (isWhole ? special : clubSale.priceWithDiscount) : null,
  };
}

type Reached = ReturnType<typeof reachedPrices> & { selectedVariant: Share };

/** The prices that a card and a page show. A `priceWithDiscount` of 0 is none. */
export function useProductPrices(
  { price, priceWithDiscount, clubSale }: Priced,
  { wholeSalePrice, clubSalePrice, selectedVariant }: Reached,
) {
  const lowered = wholeSalePrice || clubSalePrice || (clubSale ? 0 : priceWithDiscount);
  return {
    price: getPercentagePrice(clubSale?.price || price, selectedVariant),
    priceWithDiscount: getPercentagePrice(lowered, selectedVariant),
  };
}
