/*
 * Sample offers for the tests and stories, one for each kind. Each starts from the same plain
 * offer and changes only the fields that make `cardTypeOf` choose its kind. `Record<OfferCardType,
 * …>` makes a new kind a type error until it has an example.
 */
import type { AppSaleFragment } from '@/api/types.generated';
import type { OfferCardType } from './cardType';

/**
 * Has a price but no discount, points or cashback, so on its own it's `Generic`. The spaces around
 * the name are deliberate test data, and every example shares the id, so a list has to give out
 * its own.
 */
const plain: AppSaleFragment = {
  __typename: 'AppSale',
  id: '1',
  name: ' CAFÉ torrado e moído Serra Azul 500 g ',
  activated: false,
  activated_at: null,
  activatable: false,
  additional_points_rate: 0,
  cashback_absolute: null,
  cashback_percentage: null,
  discount_percentage: 0,
  discounted_price: null,
  end_date: '2031-03-31',
  end_time: '2031-03-31T23:59:00-03:00',
  flash: false,
  image_url: null,
  favorited: false,
  group_id: null,
  sku: '7891',
  maximum_per_client: null,
  minimum_per_client: null,
  measure_unit: 'UN',
  product_type: 'UNIT',
  pay: null,
  price: 19.9,
  take: null,
  type: 'general',
  processing_units: null,
  tag: null,
};
/**
 * The price is long enough to need a thousands separator, and 14.99 shows that percentages are cut
 * to 14, not rounded to 15.
 */
const discount = { price: 1234.56, discounted_price: 1049.5, discount_percentage: 14.99 };

/** Returns an offer with some fields changed. */
export const offerWith = (changes: Partial<AppSaleFragment>): AppSaleFragment => ({ ...plain, ...changes });

/** One offer of each kind. */
export const examples: Record<OfferCardType, AppSaleFragment> = {
  RegularDiscount: offerWith(discount),
  PercentageDiscount: offerWith({ ...discount, type: 'percentage' }),
  DiscountWithMinimum: offerWith({ ...discount, minimum_per_client: 2, maximum_per_client: 5 }),
  TakePay: offerWith({ type: 'takepay', take: 3, pay: 2, maximum_per_client: 2 }),
  Combo: offerWith({ type: 'combo', name: ' Combo café da manhã: café, pão e geleia ', discounted_price: 14.9 }),
  PointsOnly: offerWith({ type: 'points', price: null, additional_points_rate: 50 }),
  PointsWithPriceOne: offerWith({ type: 'points', additional_points_rate: 12.5 }),
  CashbackOnly: offerWith({ type: 'cashback_percentage', price: null, cashback_percentage: 2.5 }),
  CashbackWithPriceOne: offerWith({ type: 'cashback_absolute', cashback_absolute: 5 }),
  Generic: plain,
};
