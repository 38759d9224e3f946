import { useNavigator } from '@/hooks/useNavigator';
import { currentCart } from './openCart';

/**
 * Gives the cart to put something into. Who comes from the club or by a message may have chosen no store yet: she's led
 * to the choice of one.
 */
export function useCartToFill() {
  const { navigate } = useNavigator();
  return () => {
    const cart = currentCart();
    if (!cart) navigate('delivery_mode');
    return cart;
  };
}
