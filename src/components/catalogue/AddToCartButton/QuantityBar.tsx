/*
 * Draws the controls of a quantity without holding any state: presses go to the stepper's
 * handlers, and the new quantity arrives with the next render. The parts are exported on their own
 * because `AddToCartButton` puts the minus and the number into an animated bar and can show the
 * plus alone. `QuantityBar` joins the same parts without animation.
 */
import { StyleSheet } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate } from '@/translations';
import { spokenQuantity } from './steps';
import type { Stepper } from './useStepper';

interface PartProps {
  /**
   * Created by the caller, so that all parts work on one quantity.
   */
  stepper: Stepper;
  isLarge?: boolean;
}

/**
 * What both buttons share. The translated label doubles as the test ID, so a new translation
 * changes both. The `hitSlop` widens the small button's touch area from 28 to 44, 8 on each side.
 */
const buttonProps = (part: 'increment_styled_button' | 'decrement_button', isLarge = false) => {
  const label = translate(`accessibility.component.add_to_cart.${part}`);
  const layout = { size: isLarge ? 48 : 28, alignItems: 'center', justifyContent: 'center', hitSlop: 8 } as const;
  return { testID: label, accessibilityLabel: label, ...layout };
};
const textSize = (isLarge = false) => (isLarge ? 'lg' : 'sm');

/**
 * At the limit the button turns grey but isn't disabled: the press still reaches
 * `handleIncrement`, which has to deal with it. Next to a bar only its right corners are rounded,
 * so that the two join.
 */
export const Plus = ({ stepper, isLarge, isAlone }: PartProps & { isAlone?: boolean }) => (
  <Touchable
    {...buttonProps('increment_styled_button', isLarge)}
    bg={stepper.isAtLimit ? 'gray.100' : 'client.secondary.backgroundColor'}
    style={isAlone ? styles.alone : styles.end}
    pressedOpacity={0.8}
    onPress={() => stepper.handleIncrement(stepper.step)}
  >
    <AwesomeIcon
      icon="plus"
      size={textSize(isLarge)}
      color={stepper.isAtLimit ? 'gray.500' : 'client.secondary.color'}
    />
  </Touchable>
);

/**
 * For the last step the icon becomes a bin, but the press calls the same `handleDecrement`.
 * `aria-live` lets a screen reader announce a changed quantity without moving the focus.
 */
export function MinusAndQuantity({ stepper: { quantity, isLast, handleDecrement }, isLarge }: PartProps) {
  return (
    <>
      <Touchable {...buttonProps('decrement_button', isLarge)} onPress={handleDecrement}>
        <AwesomeIcon icon={isLast ? 'trash' : 'minus'} size={textSize(isLarge)} color="client.secondary.color" />
      </Touchable>
      <Text
        raw
        testID={translate('accessibility.component.add_to_cart.total_text')}
        accessibilityLabel={spokenQuantity(quantity)}
        aria-live="polite"
        flex={1}
        numberOfLines={1}
        textAlign="center"
        fontSize={textSize(isLarge)}
        fontWeight="600"
        color="client.secondary.color"
      >
        {String(quantity)}
      </Text>
    </>
  );
}

/** Changes the quantity of a product in the cart. */
export const QuantityBar = (props: PartProps) => (
  <Container flexDirection="row" minWidth={104}>
    <Container
      flex={1}
      flexDirection="row"
      alignItems="center"
      borderTopLeftRadius={8}
      borderBottomLeftRadius={8}
      bg="client.secondary.backgroundColor"
    >
      <MinusAndQuantity {...props} />
    </Container>
    <Plus {...props} />
  </Container>
);

/**
 * A radius of 100 is more than half of either button size, 28 or 48, so a lone plus is a circle.
 */
const styles = StyleSheet.create({
  alone: { borderRadius: 100 },
  end: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
});
