import { useEffect, useRef } from 'react';
import { toCents } from '@/utils/money';
import { useCurrentCart, type Cart, type CartActions } from './CartContext';

/**
 * Removes the coupon from a cart that has fallen below its minimum. While changes are pending, the total doesn't count.
 */
export function useCouponMinimum(cart: Cart | undefined, removeCoupon: CartActions['onCartCouponChanged']) {
  const isSettled = useCurrentCart((cart) => cart.isSettled);
  const isShort = cart?.coupon && toCents(cart.cartTotalValue) < toCents(cart.minimumCouponValue);
  const shortfall = isShort ? `${cart.coupon} ${cart.cartTotalValue} ${cart.minimumCouponValue}` : undefined;
  // A failed removal leaves the same cart, which is no reason to try again.
  const lastAttempt = useRef<string>(undefined);

  useEffect(() => {
    if (!isSettled || lastAttempt.current === shortfall) return;
    lastAttempt.current = shortfall;
    if (shortfall) removeCoupon().catch(() => {});
  }, [isSettled, shortfall, removeCoupon]);
}
