import { useCartQuery } from '@/api';
import { deliveryModeChangeRequiredReactiveVar } from '@/client/local/persistedVariables';
import { useNavigator } from '@/hooks/useNavigator';
import { useReactiveState } from '@/hooks/useReactiveState';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { CartBar, type CartBarProps } from './CartBar';

/** The way to the cart on the shop's screens. It shows what others have asked for and sends no request itself. */
export function FloatCart({ distanceToBottom = 15 }: Partial<Pick<CartBarProps, 'distanceToBottom'>>) {
  const { navigate } = useNavigator();
  const { favoriteStore, consumerData } = useConsumer();
  const [isDeliveryModeOutdated] = useReactiveState(deliveryModeChangeRequiredReactiveVar);
  const storeId = consumerData?.id && favoriteStore?.ecommerceId;
  const { data } = useCartQuery(storeId ? { variables: { storeId }, fetchPolicy: 'cache-only' } : { skip: true });

  return (
    <CartBar
      quantity={data?.cart?.quantityOfItems ?? 0}
      subTotal={data?.cart?.subTotal}
      distanceToBottom={distanceToBottom}
      onPress={() => (isDeliveryModeOutdated ? navigate('delivery_mode', { showWarning: true }) : navigate('cart'))}
    />
  );
}
