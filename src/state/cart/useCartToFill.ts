import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { useNavigator } from '@/hooks/useNavigator';
import { currentCart } from './openCart';

/**
 * Gives the cart to put something into. Who comes from the club or by a message may have chosen no store yet: she's led
 * to the choice of one.
 */
export function useCartToFill() {
  const { navigate } = useNavigator();
  return () => {
    // Read at the press, so that no card has to watch it.
    if (!selectedStoreIdReactiveVar()) navigate('delivery_mode');
    return currentCart();
  };
}
