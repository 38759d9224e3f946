import { averagePrice, difference, percentOf, roundQuantity, times, toCents } from '@/utils/money';
import type { CartProduct, Variant } from './CartContext';

export type { CartProduct };
type Priced = Partial<Pick<CartProduct, 'price' | 'priceWithDiscount' | 'wholesale' | 'clubSale'>>;
type ClubSale = NonNullable<Priced['clubSale']>;
type VariantShare = Pick<Variant, 'percentage'> | null | undefined;

/** The variant's percentage of a price; the whole price without a variant. */
export const getPercentagePrice = (price: number | null | undefined, variant: VariantShare) =>
  percentOf(price, variant?.percentage ?? 100);

/** A limit of 0 means that there's none. */
const isWithin = ({ minimunQuantity, maximunQuantity }: ClubSale, quantity: number) =>
  quantity >= (minimunQuantity ?? 0) && quantity <= (maximunQuantity || Infinity);

function fullPrice({ price, priceWithDiscount, wholesale, clubSale }: Priced, quantity: number) {
  const basePrice = clubSale?.price || priceWithDiscount || price;
  // The last tier in the list that this quantity reaches wins, even if an earlier one has a higher minimum. A club sale
  // is then ignored.
  if (wholesale?.length)
    return wholesale.findLast((tier) => (tier.minimunQuantity ?? 0) <= quantity)?.price ?? basePrice;
  if (!clubSale) return basePrice;
  if (isWithin(clubSale, quantity)) return clubSale.priceWithDiscount;

  const maximum = clubSale.maximunQuantity;
  if (!maximum || quantity < maximum) return basePrice;
  return averagePrice(
    { price: clubSale.priceWithDiscount, quantity: maximum },
    { price: clubSale.price, quantity: quantity - maximum },
  );
}

/** The price per unit at this quantity. */
export const computeUnitPrice = (product: Priced, quantity = 0, variant?: VariantShare) =>
  getPercentagePrice(fullPrice(product, roundQuantity(quantity)), variant);

/** How many units of a line get the club's price, and how much that saves; null if none do. */
export function clubDiscount({ clubSale, wholesale }: Priced, quantity: number, variant?: VariantShare) {
  if (!clubSale || wholesale?.length || quantity <= 0 || quantity < (clubSale.minimunQuantity ?? 0)) return null;
  const units = Math.min(quantity, clubSale.maximunQuantity || Infinity);
  const saved = times(difference(clubSale.price, clubSale.priceWithDiscount), units);
  return { units, saved: getPercentagePrice(saved, variant) };
}

/** The special prices that apply at this quantity, before the variant's percentage. */
export function specialPrices(product: Priced, quantity: number, variant?: VariantShare) {
  const { wholesale, clubSale } = product;
  const unitPrice = computeUnitPrice(product, quantity);
  const special = toCents(unitPrice) === toCents(product.price) ? null : unitPrice;
  const isWhole = (variant?.percentage ?? 100) === 100;
  return {
    wholeSalePrice: wholesale?.length && quantity > 0 ? special : null,
    clubSalePrice: clubSale && isWithin(clubSale, quantity) ? (isWhole ? special : clubSale.priceWithDiscount) : null,
  };
}

type SpecialPrices = ReturnType<typeof specialPrices> & { selectedVariant: VariantShare };

/** The prices to show on a product's card and on its screen. A `priceWithDiscount` of 0 means no discount. */
export function useProductPrices(
  { price, priceWithDiscount, clubSale }: Priced,
  { wholeSalePrice, clubSalePrice, selectedVariant }: SpecialPrices,
) {
  const reducedPrice = wholeSalePrice || clubSalePrice || (clubSale ? 0 : priceWithDiscount);
  return {
    price: getPercentagePrice(clubSale?.price || price, selectedVariant),
    priceWithDiscount: getPercentagePrice(reducedPrice, selectedVariant),
  };
}
