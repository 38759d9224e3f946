/*
 * Puts the amounts of the current checkout step and its advance button into a Totalizer. The cart,
 * charges and total come from the nearest CheckoutProvider, while the props only steer the button.
 */
import { Button } from '@/components/Button/Button';
import { cartRows } from '@/components/cart/Totalizer/cartRows';
import { Totalizer } from '@/components/cart/Totalizer/Totalizer';
import { useIsBlocked } from '@/components/cart/Totalizer/useIsBlocked';
import type { TranslationKey } from '@/translations';
import { useCheckout } from './CheckoutProvider';

interface CheckoutTotalizerProps {
  disabled: boolean;
  isLoading: boolean;
  /**
   * Called without arguments: the button's press event isn't passed on.
   */
  advanceAction: () => void;
  buttonLabel?: TranslationKey;
}

export function CheckoutTotalizer({
  disabled,
  isLoading,
  advanceAction,
  buttonLabel = 'screen.cart.advance_button',
}: CheckoutTotalizerProps) {
  const { cart, charges, total, showTotal } = useCheckout();
  // A block disables the button whatever the disabled prop says.
  const isBlocked = useIsBlocked();
  return (
    <Totalizer
      isLoading={!cart}
      showTotal={showTotal}
      blockAdvance={isBlocked}
      totalizerInfo={{ totals: cartRows(cart, charges), total }}
      NestedButton={
        <Button testID="advance" disabled={disabled || isBlocked} loading={isLoading} onPress={() => advanceAction()}>
          {buttonLabel}
        </Button>
      }
    />
  );
}
