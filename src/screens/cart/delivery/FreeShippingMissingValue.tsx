/*
 * Shows how much is missing for free shipping, as an amount and as an animated bar. Both come from
 * one hint that freeShippingProgress derives from the simulated deliveries and the cart's value,
 * so they change together.
 */
import { Animated } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useTiming } from '@/hooks/useTiming';
import { useCart } from '@/state/cart/CartContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { useCartScreen } from '../CartScreenProvider';
import { freeShippingProgress } from '../rules';

export function FreeShippingMissingValue() {
  const { deliveries } = useCartScreen();
  const { cartData } = useCart();
  const hint = freeShippingProgress(deliveries, cartData?.cartTotalValue);
  // Besides a missing hint, a coupon that already gives free shipping or a cart without items
  // hides the whole box.
  if (!hint || cartData?.freeShippingCoupon || !cartData?.cartItems?.length) return null;

  return (
    <Container bg="white" p="t4" gap="t3" border="1px solid gray.300" borderRadius={8}>
      <Container flexDirection="row" alignItems="center" gap="t3">
        <AwesomeIcon icon="truck-fast" size="3xl" color="success.color" />
        <Container flex={1} flexDirection="row" flexWrap="wrap">
          <Text i18nProps={{ value: currency(hint.missing) }}>screen.cart.free_shipping_missing_value.label</Text>
          <Text fontWeight="700" color="success.color">
            screen.cart.free_shipping_missing_value.free_shipping
          </Text>
        </Container>
      </Container>
      <ProgressiveIndicator progress={hint.progress} />
    </Container>
  );
}

/**
 * Takes progress on a scale from 0 to 100, the same one that aria-valuenow uses by default.
 */
function ProgressiveIndicator({ progress }: { progress: number }) {
  const backgroundColor = useTheme().colors.success.color;
  // The value drives a width, a layout property that React Native's native driver can't animate.
  const filled = useTiming(progress, { duration: 500, movesLayout: true });

  // A value of 40 gives '40%'. Nothing clamps the result, so a value above 100 would go past
  // '100%' and be cut off by the container's hidden overflow.
  const width = filled.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <Container
      role="progressbar"
      aria-label={translate('screen.cart.free_shipping_missing_value.free_shipping')}
      aria-valuenow={progress}
      height={20}
      borderRadius={10}
      overflow="hidden"
      bg="gray.200"
    >
      <Animated.View style={{ width, height: '100%', borderRadius: 10, backgroundColor }} />
    </Container>
  );
}
