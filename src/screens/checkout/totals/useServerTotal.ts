import { useOnFocus } from '@/hooks/useOnFocus';
import { useCart } from '@/state/cart/CartContext';

/**
 * For steps that show the back end's total: fetches the cart if that's unknown. The button that leads here has usually
 * done so, but a link or the browser's Forward bypasses it. `fetchCart` resolves with undefined if it fails.
 */
export function useServerTotal() {
  const { cartData, waitForChanges, refetchCart } = useCart();
  const isUnknown = Boolean(cartData?.cartTotalValue) && cartData?.checkOutTotalValueWithShipping === null;
  const fetchCart = () => waitForChanges().then(refetchCart);
  useOnFocus(() => void (isUnknown && fetchCart()), [isUnknown]);
  return { fetchCart };
}
