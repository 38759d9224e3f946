import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Container } from '@/components/Container/Container';
import { useTheme } from '@/theme';
import { AddToCartMultiSuggestions } from './AddToCartMultiSuggestions';
import { MinusAndQuantity, Plus } from './QuantityBar';
import { useAnimation } from './useAnimation';
import { useStepper, type StepperProps } from './useStepper';

interface AddToCartButtonProps extends StepperProps {
  unitOfMeasurement?: string;
  style?: StyleProp<ViewStyle>;
}

const CHIPS_DURATION = 3000;

/**
 * The cart button of a product card: a plus while the product isn't in the cart, then a bar with the quantity. Each tap
 * also shows chips that add several at once.
 */
export function AddToCartButton({ unitOfMeasurement, style, ...props }: AddToCartButtonProps) {
  // The number of taps since the chips were last hidden. Each tap restarts their timer.
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    if (!taps) return;
    const timer = setTimeout(() => setTaps(0), CHIPS_DURATION);
    return () => clearTimeout(timer);
  }, [taps]);

  const stepper = useStepper(props, () => setTaps(taps + 1));
  const { quantity, step, handleIncrement } = stepper;
  const isInCart = quantity > 0;

  // The bar stays mounted while it closes.
  const [hasBar, setHasBar] = useState(isInCart);
  if (isInCart && !hasBar) setHasBar(true);

  return (
    <Container flexDirection="row" justifyContent="flex-end" style={[styles.passThrough, style]}>
      {taps > 0 && isInCart && (
        <Container position="absolute" left={0} right={0} bottom="100%" pb="t2">
          <AddToCartMultiSuggestions
            qntSuggestions={[step * 3, step * 5, step * 10]}
            unit={unitOfMeasurement}
            action={handleIncrement}
          />
        </Container>
      )}
      {hasBar && (
        <Bar isOpen={isInCart} startsOpen={taps === 0} onClosed={() => setHasBar(false)}>
          {isInCart && <MinusAndQuantity stepper={stepper} />}
        </Bar>
      )}
      <Plus stepper={stepper} isAlone={!hasBar} />
    </Container>
  );
}

interface BarProps {
  isOpen: boolean;
  startsOpen: boolean;
  onClosed: () => void;
  children: ReactNode;
}

/** A component of its own, so that the many cards whose product isn't in the cart don't mount an animation. */
function Bar({ isOpen, startsOpen, onClosed, children }: BarProps) {
  const { backgroundColor } = useTheme().colors.client.secondary;
  const flexGrow = useAnimation(isOpen, startsOpen, onClosed);
  return <Animated.View style={[styles.bar, { backgroundColor, flexGrow }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  passThrough: { pointerEvents: 'box-none' },
  bar: {
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  },
});
