/*
 * Sorts an offer into one of ten kinds by its sales type, prices, points and cashback. The wording
 * of headers and benefits switches on the result, so it has to be the same wherever an offer is
 * shown.
 */
import { SalesType } from '@/api/enums.generated';
import type { AppSaleDetailsQuery, AppSaleFragment } from '@/api/types.generated';

export type OfferDetailsRecord = NonNullable<AppSaleDetailsQuery['appSale']>;
/** An offer from a list or from its own query. The cache has a record for each. */
export type OfferRecord = AppSaleFragment | OfferDetailsRecord;

/** The kind of benefit that an offer gives. It decides how the offer is labelled. */
export const OfferCardType = {
  RegularDiscount: 'RegularDiscount',
  PercentageDiscount: 'PercentageDiscount',
  DiscountWithMinimum: 'DiscountWithMinimum',
  TakePay: 'TakePay',
  Combo: 'Combo',
  PointsOnly: 'PointsOnly',
  PointsWithPriceOne: 'PointsWithPriceOne',
  CashbackOnly: 'CashbackOnly',
  CashbackWithPriceOne: 'CashbackWithPriceOne',
  Generic: 'Generic',
} as const;
export type OfferCardType = keyof typeof OfferCardType;

/**
 * True only if the discounted price is above 0 and below the regular one. Without a price, 0
 * stands in, so nothing counts as a discount.
 */
export const hasDiscount = ({ discounted_price, price }: Pick<OfferRecord, 'discounted_price' | 'price'>) =>
  Boolean(discounted_price) && discounted_price! < (price ?? 0);

export type CardTypeFields = Pick<
  OfferRecord,
  | 'type'
  | 'discounted_price'
  | 'price'
  | 'minimum_per_client'
  | 'additional_points_rate'
  | 'cashback_absolute'
  | 'cashback_percentage'
>;

/**
 * The first match wins, so the order is the rule: three sales types beat the amounts, then a
 * discount beats points and points beat cashback. With a price of 19.9, a discounted price of 19.9
 * and 10% points, it's `PointsWithPriceOne`.
 */
export function cardTypeOf(offer: CardTypeFields): OfferCardType {
  if (offer.type === SalesType.combo) return 'Combo';
  if (offer.type === SalesType.takepay) return 'TakePay';
  if (offer.type === SalesType.percentage) return 'PercentageDiscount';
  if (hasDiscount(offer)) return offer.minimum_per_client ? 'DiscountWithMinimum' : 'RegularDiscount';
  if (offer.additional_points_rate) return offer.price ? 'PointsWithPriceOne' : 'PointsOnly';
  if (!offer.cashback_absolute && !offer.cashback_percentage) return 'Generic';
  return offer.price ? 'CashbackWithPriceOne' : 'CashbackOnly';
}
