import { useEffect, useRef } from 'react';
import { toCents } from '@/utils/money';
import { useOpenCart, type Cart, type CartActions } from './CartContext';

/** Takes the coupon off a cart that has fallen below its minimum. A total that is only provisional doesn't count. */
export function useCouponMinimum(cart: Cart | undefined, removeCoupon: CartActions['onCartCouponChanged']) {
  const isSettled = useOpenCart((cart) => cart.isSettled);
  const isShort = cart?.coupon && toCents(cart.cartTotalValue) < toCents(cart.minimumCouponValue);
  const shortfall = isShort ? `${cart.coupon} ${cart.cartTotalValue} ${cart.minimumCouponValue}` : undefined;
  // A removal that fails brings the same cart back: that is no reason to try again.
  const tried = useRef<string>(undefined);

  useEffect(() => {
    if (!isSettled || tried.current === shortfall) return;
    tried.current = shortfall;
    if (shortfall) removeCoupon().catch(() => {});
  }, [isSettled, shortfall, removeCoupon]);
}
