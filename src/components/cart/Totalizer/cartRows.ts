/*
 * Turns a cart and the checkout's charges into a list of rows with a fixed length and order. A row
 * that doesn't apply is marked with `hide` rather than left out, and `Totalizer` filters it. The
 * total isn't part of the result, so the caller supplies it.
 */
import type { Cart } from '@/state/cart/CartContext';
import { translate } from '@/translations';
import type { TotalizerInfo } from './Totalizer';

/** The charges that the checkout adds to the cart's own amounts, in reais. */
export interface Charges {
  schedulingFee?: number;
  /**
   * Its row is hidden if the cart has a free shipping coupon, whatever the amount.
   */
  shippingCost?: number;
  reservation?: number;
}

/** Returns the rows of a `Totalizer`, for every step from the cart to the summary. */
export function cartRows(
  cart: Partial<Cart> | null | undefined,
  { schedulingFee = 0, shippingCost = 0, reservation = 0 }: Charges = {},
): TotalizerInfo['totals'] {
  // A missing cart is read as an empty one: without charges, only the row of the items stays
  // visible, with 0.
  const { cartTotalValue, ecommerceFee, ecommerceFeeValue, couponPercentage, couponDiscountValue } = cart ?? {};
  // Picks one of the two shipping rows. With the coupon, a cost of 7.90 is hidden and the last row
  // shows the text for free shipping instead.
  const isShippingFree = Boolean(cart?.freeShippingCoupon);
  // Labels with a percentage are translated here, because a bare key can't carry the number.
  return [
    { label: 'screen.cart.totalizer_labels.value_items', value: cartTotalValue ?? 0 },
    {
      label: translate('screen.cart.totalizer_labels.service_charge', { percentage: ecommerceFee ?? 0 }),
      value: ecommerceFeeValue ?? 0,
      hide: !ecommerceFee,
    },
    { label: 'screen.cart.totalizer_labels.convenience_fee', value: schedulingFee, hide: schedulingFee <= 0 },
    {
      label: 'screen.cart.totalizer_labels.shipping_fee',
      value: shippingCost,
      hide: shippingCost <= 0 || isShippingFree,
    },
    { label: 'screen.cart.totalizer_labels.pre_booking', value: reservation, hide: reservation <= 0 },
    {
      label: couponPercentage
        ? translate('screen.cart.totalizer_labels.discount_coupon_percentage', { percentage: couponPercentage })
        : 'screen.cart.totalizer_labels.discount_coupon',
      value: couponDiscountValue ?? 0,
      showMinusSign: true,
      hide: !couponDiscountValue,
    },
    {
      label: 'screen.cart.totalizer_labels.shipping_fee',
      value: translate('screen.cart.totalizer_labels.free_shipping'),
      hide: !isShippingFree,
    },
  ];
}
