import { deliveryModeChangeRequiredReactiveVar } from '@/client/local/persistedVariables';
import { useOpenEdges } from '@/components/SafeAreaView/useOpenEdges';
import { useNavigator } from '@/hooks/useNavigator';
import { useReactiveState } from '@/hooks/useReactiveState';
import { useShownCart } from '@/state/cart/CartContext';
import { CartBar, type CartBarProps } from './CartBar';

/** The way to the cart on the shop's screens. It shows what others have asked for and sends no request itself. */
export function FloatCart({ distanceToBottom = 15 }: Partial<Pick<CartBarProps, 'distanceToBottom'>>) {
  const { navigate } = useNavigator();
  const [isDeliveryModeOutdated] = useReactiveState(deliveryModeChangeRequiredReactiveVar);
  const cart = useShownCart();
  const homeBar = useOpenEdges().bottom;

  return (
    <CartBar
      quantity={cart?.quantityOfItems ?? 0}
      subTotal={cart?.subTotal}
      distanceToBottom={homeBar + distanceToBottom}
      onPress={() => (isDeliveryModeOutdated ? navigate('delivery_mode', { showWarning: true }) : navigate('cart'))}
    />
  );
}
