/*
 * Combines the cart, the shopper's store and address, and the delivery types on offer into the
 * totals panel. cartWarning turns those types, the selected type and the cart's value into a text
 * that is shown with the totals and also disables the nested advance button.
 */
import { useCartDeliveryTypesQuery } from '@/api';
import { cartRows } from '@/components/cart/Totalizer/cartRows';
import { Totalizer } from '@/components/cart/Totalizer/Totalizer';
import { useIsBlocked } from '@/components/cart/Totalizer/useIsBlocked';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { AdvanceButton } from './advance/AdvanceButton';
import { cartWarning } from './rules';

/** The cart's totals, with the button that opens the checkout. */
export function CartTotalizer() {
  const { cartData, isCartLoading } = useCart();
  const { favoriteStore, favoriteDeliveryType, addressData } = useConsumer();
  const isBlocked = useIsBlocked();
  const isDelivery = favoriteDeliveryType === 'DELIVERY';
  // Pickup leaves the address out of the variables, so a change of address then doesn't start
  // another query.
  const { data, loading } = useCartDeliveryTypesQuery({
    variables: { storeId: favoriteStore?.ecommerceId ?? '', addressId: isDelivery ? addressData?.id : undefined },
    fetchPolicy: 'cache-and-network',
  });

  const deliveryModes = data?.cartDeliveryTypes?.deliveryTypes;
  const warningText = cartWarning(deliveryModes, favoriteDeliveryType ?? undefined, cartData?.cartTotalValue);
  // An address is required for delivery only; a pickup cart can advance without one.
  const isDisabled =
    !cartData?.cartItems?.length || Boolean(warningText) || !favoriteStore || (isDelivery && !addressData) || isBlocked;

  // A refresh behind cached delivery types doesn't make the button spin, as data is already set by
  // then.
  return (
    <Totalizer
      blockAdvance={isBlocked}
      totalizerInfo={{ totals: cartRows(cartData), total: cartData?.subTotal ?? 0, warningText }}
      NestedButton={<AdvanceButton loading={(loading && !data) || isCartLoading} disabled={isDisabled} />}
    />
  );
}
