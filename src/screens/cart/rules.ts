import type { CartDeliveryType } from '@/api/enums.generated';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { difference, toCents } from '@/utils/money';

type Amount = number | null | undefined;
type Delivery = { deliveryValues?: readonly { from?: Amount; to?: Amount; price?: Amount }[] | null };

/** Returns the lowest price of the bands that include the total, ends included. Outside all bands, shipping is free. */
export function freightPrice({ deliveryValues }: Delivery, total: Amount) {
  const cents = toCents(total);
  const prices = (deliveryValues ?? [])
    .filter(({ from, to }) => toCents(from) <= cents && cents <= toCents(to))
    .map(({ price }) => price ?? 0);
  return prices.length ? Math.min(...prices) : 0;
}

/** In reais. Free shipping isn't mentioned while more than this is missing for it. */
const MAX_MISSING = 500;

/** Returns how much is missing for free shipping, and the progress towards it in percent. */
export function freeShippingProgress(deliveries: readonly Delivery[], total: Amount) {
  const thresholds = deliveries
    .flatMap(({ deliveryValues }) => deliveryValues ?? [])
    .flatMap(({ from, price }) => (price === 0 && typeof from === 'number' ? from : []));
  if (!thresholds.length) return undefined;
  const threshold = Math.min(...thresholds);
  const missing = difference(threshold, total);
  if (missing <= 0 || missing > MAX_MISSING) return undefined;
  return { missing, progress: Math.round((toCents(total) * 100) / toCents(threshold)) };
}

type Mode = { deliveryType: CartDeliveryType; minPrice?: Amount };

/**
 * Returns why the cart can't be ordered with this delivery type; undefined if it can, or if the store's delivery types
 * are unknown.
 */
export function cartWarning(modes: readonly Mode[] | undefined, type: CartDeliveryType | undefined, total: Amount) {
  if (!modes) return undefined;
  const mode = modes.find(({ deliveryType }) => deliveryType === type);
  if (!mode) return translate('screen.cart.invalid_delivery_type');
  const shortfall = difference(mode.minPrice, total);
  if (!total || shortfall <= 0) return undefined;
  return translate('screen.cart.min_cart_total', { lack: currency(shortfall), amount: currency(mode.minPrice) });
}
