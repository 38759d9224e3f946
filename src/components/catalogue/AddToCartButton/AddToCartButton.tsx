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

const CHIPS_SHOW = 3000;

/** On a card: a plus while the product isn't in the cart, then a bar, with quick quantities after each tap. */
export function AddToCartButton({ unitOfMeasurement, style, ...props }: AddToCartButtonProps) {
  // The taps since the chips were last hidden. Each tap keeps them for the full time again.
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    if (!taps) return;
    const timer = setTimeout(() => setTaps(0), CHIPS_SHOW);
    return () => clearTimeout(timer);
  }, [taps]);

  const stepper = useStepper(props, () => setTaps(taps + 1));
  const { quantity, step, handleIncrement } = stepper;
  const isHeld = quantity > 0;

  // The bar stays while it closes.
  const [hasBar, setHasBar] = useState(isHeld);
  if (isHeld && !hasBar) setHasBar(true);

  return (
    <Container flexDirection="row" justifyContent="flex-end" style={[styles.passing, style]}>
      {taps > 0 && isHeld && (
        <Container position="absolute" left={0} right={0} bottom="100%" pb="t2">
          <AddToCartMultiSuggestions
            qntSuggestions={[step * 3, step * 5, step * 10]}
            unit={unitOfMeasurement}
            action={handleIncrement}
          />
        </Container>
      )}
      {hasBar && (
        <Bar isOpen={isHeld} opensAtOnce={taps === 0} onClosed={() => setHasBar(false)}>
          {isHeld && <MinusAndQuantity stepper={stepper} />}
        </Bar>
      )}
      <Plus stepper={stepper} isAlone={!hasBar} />
    </Container>
  );
}

interface BarProps {
  isOpen: boolean;
  opensAtOnce: boolean;
  onClosed: () => void;
  children: ReactNode;
}

/** Apart, so that the many cards whose product isn't in the cart have nothing animated to mount. */
function Bar({ isOpen, opensAtOnce, onClosed, children }: BarProps) {
  const { backgroundColor } = useTheme().colors.client.secondary;
  const flexGrow = useAnimation(isOpen, opensAtOnce, onClosed);
  return <Animated.View style={[styles.bar, { backgroundColor, flexGrow }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  passing: { pointerEvents: 'box-none' },
  bar: {
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  },
});
