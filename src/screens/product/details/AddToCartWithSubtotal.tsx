/*
 * Lets the shopper put the product in the cart and change its quantity, and shows what the line
 * costs. Product and cart line come from the product's context, and the quantity goes back through
 * its `onChangeQuantity`. A single stepper serves the first addition, the quantity bar and the
 * buttons for larger amounts, so they share one quantity. Whether there is a cart line decides
 * between a plain button and the bar with a subtotal; the window's width and font scale decide
 * between a row and a column.
 */
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { AddToCartMultiSuggestions } from '@/components/catalogue/AddToCartButton/AddToCartMultiSuggestions';
import { QuantityBar } from '@/components/catalogue/AddToCartButton/QuantityBar';
import { stepsOf } from '@/components/catalogue/AddToCartButton/steps';
import { useStepper } from '@/components/catalogue/AddToCartButton/useStepper';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Tooltip } from '@/components/Tooltip/Tooltip';
import { useTiming } from '@/hooks/useTiming';
import type { CartItem } from '@/state/cart/CartContext';
import { lineValue } from '@/state/cart/lines';
import { clubDiscount } from '@/state/cart/prices';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { useProductDetails } from './ProductDetailsProvider';

/**
 * Created once, outside the component, as it doesn't depend on props.
 */
const easing = Easing.bezier(0.8, 0.17, 0.15, 0.69);

/** The width that the window needs, at the default font size, for a subtotal in the thousands beside the stepper. */
const MIN_WIDTH_FOR_ROW = 330;

/**
 * The stepper, next to or above the line's subtotal once the product is in the cart, with buttons for larger quantities
 * below.
 */
export function AddToCartWithSubtotal() {
  const { product, cartItem, onChangeQuantity } = useProductDetails();
  // Runs to 1 when the product enters the cart and back to 0 when it leaves. It drives a width, so
  // the layout changes along with it.
  const progress = useTiming(cartItem ? 1 : 0, { duration: 200, easing, movesLayout: true });
  // Before the product is in the cart, its button takes the full row. Afterwards the stepper
  // shrinks to 40% and leaves the rest to the subtotal. On a row 330 wide that would be 132, so
  // the minimum width below prevails: 150 at font scale 1.
  const widthInRow = progress.interpolate({ inputRange: [0, 1], outputRange: ['100%', '40%'] });
  const { width, fontScale } = useWindowDimensions();
  // Dividing by the font scale treats larger text like a narrower window. A window 390 wide gets a
  // row at scale 1, but a column at scale 1.3, where it counts as 300.
  const isRow = width / fontScale >= MIN_WIDTH_FOR_ROW;
  const steps = stepsOf(product);
  // The quantity is undefined while the product isn't in the cart. The steps come from the
  // product, so the multiples offered below follow its unit: a step of 1 gives 3, 5, 10 and 20, a
  // step of 0.5 gives 1.5, 2.5, 5 and 10. They are added to the present quantity and don't replace
  // it.
  const stepper = useStepper({ ...steps, initialQuantity: cartItem?.quantity, onChange: onChangeQuantity });
  const label = translate('accessibility.component.add_to_cart.increment_button');

  // In a row the subtotal takes the space that the shrinking stepper frees. Its overflow is
  // hidden, because at the start of the animation there's hardly any room for it.
  return (
    <Container gap="t2">
      <Container flexDirection={isRow ? 'row' : 'column'} gap="t2">
        {/* The minimum width fits both buttons and a weight with three decimals. */}
        <Animated.View style={{ width: isRow ? widthInRow : '100%', minWidth: 96 + 54 * fontScale }}>
          {cartItem ? (
            <QuantityBar stepper={stepper} isLarge />
          ) : (
            <Button
              testID={label}
              accessibilityLabel={label}
              minHeight={48}
              onPress={() => stepper.handleIncrement(stepper.step)}
            >
              component.add_to_cart.add
            </Button>
          )}
        </Animated.View>
        {cartItem && (
          <Container {...(isRow && { flex: 1, height: 48 })} overflow="hidden">
            <Subtotal line={cartItem} />
          </Container>
        )}
      </Container>
      <AddToCartMultiSuggestions
        size="md"
        unit={steps.unitOfMeasurement}
        qntSuggestions={[3, 5, 10, 20].map((times) => stepper.step * times)}
        action={stepper.handleIncrement}
      />
    </Container>
  );
}

/**
 * The club discount may cover just part of the quantity, which the tooltip explains. In the
 * product's test, ten units cost R$ 90,00 and the tooltip mentions R$ 10,00 off five of them.
 * Without a discount there's no icon.
 */
function Subtotal({ line }: { line: CartItem }) {
  const discount = clubDiscount(line.product, line.quantity, line.variant);
  return (
    <Container
      minHeight={48}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="t3/2"
      px="t2"
      bg="gray.200"
      borderRadius={8}
    >
      {discount && (
        <Tooltip.Root>
          <Tooltip.Trigger asChild>
            <AwesomeIcon icon="circle-info" size="md" color="gray.600" />
          </Tooltip.Trigger>
          <Tooltip.Content>
            <Text i18nProps={{ discount: currency(discount.saved), units: discount.units }}>
              screen.product_details.club_sale.subtotal_text
            </Text>
          </Tooltip.Content>
        </Tooltip.Root>
      )}
      {/* On a narrow phone the amount wraps below its label. */}
      <Container
        flexShrink={1}
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="center"
        columnGap="t3/2"
      >
        <Text numberOfLines={1} ellipsizeMode="clip" color="gray.600">
          screen.product_details.subtotal_label
        </Text>
        <Text raw testID="productSubtotal" numberOfLines={1} ellipsizeMode="clip" fontSize="md" fontWeight="700">
          {currency(lineValue(line))}
        </Text>
      </Container>
    </Container>
  );
}
