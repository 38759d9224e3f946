/*
 * Connects the bar to the cart state, the safe area and the navigation. The optimistic cart
 * supplies the figures, and a reactive flag picks the target of a press: the cart, or the delivery
 * selection with a warning.
 */
import { deliveryModeChangeRequiredReactiveVar } from '@/client/local/persistedVariables';
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { useNavigator } from '@/hooks/useNavigator';
import { useReactiveState } from '@/hooks/useReactiveState';
import { useOptimisticCart } from '@/state/cart/CartContext';
import { CartBar, type CartBarProps } from './CartBar';

/** The button to the cart on the shop's screens. It shows what's already loaded and sends no request itself. */
export function FloatCart({ distanceToBottom = 15 }: Partial<Pick<CartBarProps, 'distanceToBottom'>>) {
  const { navigate } = useNavigator();
  const [isChangeRequired] = useReactiveState(deliveryModeChangeRequiredReactiveVar);
  // May be missing. The quantity then falls back to 0, which hides the bar.
  const cart = useOptimisticCart();
  const bottomInset = useUncoveredInsets().bottom;

  // The inset is added to the distance: an inset of 34 and the default 15 put the bar 49 above the
  // bottom.
  return (
    <CartBar
      quantity={cart?.quantityOfItems ?? 0}
      subTotal={cart?.subTotal}
      distanceToBottom={bottomInset + distanceToBottom}
      onPress={() => (isChangeRequired ? navigate('delivery_mode', { showWarning: true }) : navigate('cart'))}
    />
  );
}
