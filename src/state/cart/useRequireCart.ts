import { useNavigator } from '@/hooks/useNavigator';
import { currentCart } from './openCart';

/**
 * Returns a function that returns the current cart. If there's none, it opens the store selection: a shopper who comes
 * from the club or a message may not have chosen a store yet.
 */
export function useRequireCart() {
  const { navigate } = useNavigator();
  return () => {
    const cart = currentCart();
    if (!cart) navigate('delivery_mode');
    return cart;
  };
}
