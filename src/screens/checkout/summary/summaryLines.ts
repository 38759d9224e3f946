/*
 * Turns the cart's schedule, receiver, payment and destination into text. InfoUserDelivery
 * displays the result, and summaryContent compares it between two versions of the cart before an
 * order, so a detail dropped here also stops counting as a change that the shopper has to see.
 */
import type { Cart } from '@/state/cart/CartContext';
import { keyFromData, translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';

function paymentOf({ paymentType, onlinePaymentMethod, uponDeliveryPaymentMethod }: Partial<Cart>) {
  if (paymentType === 'UPON_DELIVERY')
    return translate('screen.checkout.summary.delivery_method', { method: uponDeliveryPaymentMethod ?? '' });
  if (paymentType !== 'ONLINE' || !onlinePaymentMethod) return '';
  // The keys are in lower case: CREDIT_CARD becomes screen.checkout.payment_method.credit_card.
  const method = translate(keyFromData(`screen.checkout.payment_method.${onlinePaymentMethod.toLowerCase()}`));
  return translate('screen.checkout.summary.online_method', { method });
}

/** The back end writes a calendar day as midnight UTC: in local time, that would be the evening before. */
function dayOf(scheduledDate: string) {
  const date = dateHelper.parseDate(scheduledDate);
  // Weekdays count from 0 for Sunday, so a Wednesday looks up weekdays.3.
  const weekday = translate(keyFromData(`weekdays.${date.getDay()}`));
  return translate('screen.checkout.summary.scheduled_day', { weekday, day: date.getDate() });
}

/**
 * Turns '08:30:00' into '08:30', and leaves '08:30' as it is.
 */
const withoutSeconds = (time: string) => time.split(':').slice(0, 2).join(':');

function addressOf({ deliveryAddress }: Partial<Cart>) {
  if (!deliveryAddress) return '';
  const { street, number, neighborhood, postalCode } = deliveryAddress;
  // Filtering at both levels avoids stray separators: street 'Rua A' and number '12' without a
  // neighborhood, but with postal code '01000', give 'Rua A 12, 01000'.
  return [[street, number].filter(Boolean).join(' '), neighborhood, postalCode].filter(Boolean).join(', ');
}

/** Returns what the earlier steps have saved in the cart, as text. */
export function summaryLines(cart: Partial<Cart>, storeName?: string | null) {
  const { scheduledDate, initialScheduledTime: from, finalScheduledTime: to } = cart;
  return {
    receiverName: cart.receiverName ?? '',
    paymentMethod: paymentOf(cart),
    scheduledDate: scheduledDate ? dayOf(scheduledDate) : '',
    scheduledTimeInfo: from && to ? `${withoutSeconds(from)} ~ ${withoutSeconds(to)}` : '',
    deliveryInfo: cart.deliveryType === 'DELIVERY' ? addressOf(cart) : (storeName ?? ''),
  };
}
