import type { Charges } from '@/components/cart/Totalizer/cartRows';
import type { Cart } from '@/state/cart/CartContext';
import { difference, sum } from '@/utils/money';

type Amounts = Partial<Cart> | null | undefined;

/** Returns the total of the order with a schedule that isn't saved yet. */
export function runningTotal(cart: Amounts, { shippingCost, schedulingFee }: Charges) {
  const shipping = cart?.freeShippingCoupon ? 0 : shippingCost;
  const charged = sum(cart?.cartTotalValue, shipping, schedulingFee, cart?.ecommerceFeeValue);
  return difference(charged, cart?.couponDiscountValue);
}

/** Returns the charges that the back end has saved in the cart. */
export const savedCharges = (cart: Amounts, isReserved: boolean): Charges => ({
  shippingCost: cart?.shippingCost ?? 0,
  schedulingFee: (cart?.deliveryType === 'DELIVERY' ? cart.deliveryFee : cart?.pickUpFee) ?? 0,
  reservation: (isReserved && cart?.valuePaymentReservation) || 0,
});

/** Returns the back end's total plus what is reserved on the card. */
export const orderTotal = (cart: Amounts, { reservation }: Charges) =>
  sum(cart?.checkOutTotalValueWithShipping, reservation);
