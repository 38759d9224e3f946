import { useEffect, useEffectEvent, useRef } from 'react';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { toCents } from '@/utils/money';
import { useCurrentCart, type Cart, type CartActions } from './CartContext';
import { currentCart } from './openCart';

/**
 * Removes the coupon from a cart that has fallen below its minimum, and tells the shopper once it's gone. While changes
 * are pending, the total doesn't count.
 */
export function useCouponMinimum(cart: Cart | undefined, removeCoupon: CartActions['onCartCouponChanged']) {
  const { showSnackbar } = useSnackBar();
  const isSettled = useCurrentCart((cart) => cart.isSettled);
  const isShort = cart?.coupon && toCents(cart.cartTotalValue) < toCents(cart.minimumCouponValue);
  const shortfall = isShort ? `${cart.coupon} ${cart.cartTotalValue} ${cart.minimumCouponValue}` : undefined;
  // A failed removal leaves the same cart, which is no reason to try again.
  const lastAttempt = useRef<string>(undefined);

  const remove = useEffectEvent(async () => {
    const shortCart = currentCart();
    // If the response was lost, only the refetched cart tells whether the coupon is gone.
    await removeCoupon().catch(() => shortCart?.ensureLoaded());
    if (!shortCart || shortCart !== currentCart() || shortCart.confirmed?.coupon) return;
    // A shopper who has emptied the cart doesn't need the coupon.
    if (!shortCart.optimisticCart?.quantityOfItems) return;
    const values = { coupon: cart?.coupon, minimum: currency(cart?.minimumCouponValue) };
    showSnackbar(translate('screen.cart.coupon_removed', values), 'warning');
  });

  useEffect(() => {
    if (!isSettled || lastAttempt.current === shortfall) return;
    lastAttempt.current = shortfall;
    if (shortfall) void remove();
  }, [isSettled, shortfall]);
}
