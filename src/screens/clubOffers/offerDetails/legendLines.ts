/*
 * Builds the legend of an offer: price conditions first, then the validity, stock and picture
 * notes. Entries that do not apply come out falsy and are filtered at the end, so the array order
 * is the reading order.
 */
import { ProductType } from '@/api/enums.generated';
import { cardTypeOf, type OfferRecord } from '@/components/offers/Offer/cardType';
import { dayAndMonth, proportionalPrice } from '@/components/offers/Offer/wording';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { formatHours } from '@/utils/dateHelper';

/** Returns the conditions of an offer, one per line. */
export function legendOf(offer: OfferRecord) {
  const { discounted_price, minimum_per_client: min, product_type, end_date, end_time } = offer;
  const withMinimum =
    product_type === ProductType.WEIGHT
      ? 'component.club.offer.price_discount.with_minimum_kg'
      : 'component.club.offer.price_discount.with_minimum';
  const proportional = proportionalPrice(offer);
  // The proportional price gets its bullet here; the translated lines bring their own. The
  // validity line needs both date and time, and the last two lines do not depend on the offer.
  return [
    cardTypeOf(offer) === 'DiscountWithMinimum' && translate(withMinimum, { value: currency(discounted_price), min }),
    proportional && `● ${proportional}`,
    end_date &&
      end_time &&
      translate('component.club.offer.legend_card', { date: dayAndMonth(end_date), hours: formatHours(end_time) }),
    translate('component.club.offer.stock_card'),
    translate('component.club.offer.image_card'),
  ].filter((line) => Boolean(line)) as string[];
}
