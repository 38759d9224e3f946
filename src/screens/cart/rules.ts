import type { CartDeliveryType } from '@/api/enums.generated';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { difference, toCents } from '@/utils/money';

type Amount = number | null | undefined;
type Delivery = { deliveryValues?: readonly { from?: Amount; to?: Amount; price?: Amount }[] | null };

/** The cheapest of the bands that hold the total, both ends included. In no band the freight is free. */
export function freightPrice({ deliveryValues }: Delivery, total: Amount) {
  const cents = toCents(total);
  const prices = (deliveryValues ?? [])
    .filter(({ from, to }) => toCents(from) <= cents && cents <= toCents(to))
    .map(({ price }) => price ?? 0);
  return prices.length ? Math.min(...prices) : 0;
}

/** Free shipping isn't mentioned while more than this is missing for it. */
const MOST_MISSING = 500;

/** What is missing for the nearest free freight, and how much of the way is done, in percent. */
export function wayToFreeShipping(deliveries: readonly Delivery[], total: Amount) {
  const thresholds = deliveries
    .flatMap(({ deliveryValues }) => deliveryValues ?? [])
    .flatMap(({ from, price }) => (price === 0 && typeof from === 'number' ? from : []));
  if (!thresholds.length) return undefined;
  const threshold = Math.min(...thresholds);
  const missing = difference(threshold, total);
  if (missing <= 0 || missing > MOST_MISSING) return undefined;
  return { missing, progress: Math.round((toCents(total) * 100) / toCents(threshold)) };
}

type Offer = { deliveryType: CartDeliveryType; minPrice?: Amount };

/** Why the cart can't go on with this delivery type; nothing while the store's offers are unknown. */
export function cartWarning(offers: readonly Offer[] | undefined, type: CartDeliveryType | undefined, total: Amount) {
  if (!offers) return undefined;
  const offer = offers.find(({ deliveryType }) => deliveryType === type);
  if (!offer) return translate('screen.cart.invalid_delivery_type');
  const lack = difference(offer.minPrice, total);
  if (!total || lack <= 0) return undefined;
  return translate('screen.cart.min_cart_total', { lack: currency(lack), amount: currency(offer.minPrice) });
}
