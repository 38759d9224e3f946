import { useOnFocus } from '@/hooks/useOnFocus';
import { useCart } from '@/state/cart/CartContext';

/**
 * For the steps that go by the server's total. A link, or the browser's Forward, leads to them past the button that
 * asks for the cart, also after it was changed. `ask` gives the cart as the server holds it now, if it can be had.
 */
export function useServerTotal() {
  const { cartData, quantitiesLanded, refetchCart } = useCart();
  const isUnknown = Boolean(cartData?.cartTotalValue) && cartData?.checkOutTotalValueWithShipping === null;
  const ask = () => quantitiesLanded().then(refetchCart);
  useOnFocus(() => void (isUnknown && ask()), [isUnknown]);
  return { ask };
}
