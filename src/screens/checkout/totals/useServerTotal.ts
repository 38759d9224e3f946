import { useOnFocus } from '@/hooks/useOnFocus';
import { useCart } from '@/state/cart/CartContext';

/**
 * Fetches the cart if the back end's total, which this step shows, is unknown. The button that leads here has usually
 * done so, but a link or the browser's Forward bypasses it. `fetchCart` resolves with undefined if it fails.
 */
export function useServerTotal() {
  const { cartData, waitForChanges, refetchCart } = useCart();
  const isUnknown = Boolean(cartData?.cartTotalValue) && cartData?.checkOutTotalValueWithShipping === null;
  const fetchCart = () => waitForChanges().then(refetchCart);
  useOnFocus(() => void (isUnknown && fetchCart()), [isUnknown]);
  return { fetchCart };
}
