import { useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useSnackBar } from '@/hooks/useSnackBar';
import { exceededLimit, type Limit } from '@/state/cart/limits';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { roundQuantity } from '@/utils/money';
import { AddToCartMultiSuggestions } from './AddToCartMultiSuggestions';
import { stepDown } from './steps';
import { useAnimation } from './useAnimation';
import { useSalesGate } from './useSalesGate';

export interface AddToCartHandle {
  /** As a tap on the plus that adds this much. */
  handleIncrement: (amount: number) => void;
}

interface AddToCartButtonProps {
  ref?: Ref<AddToCartHandle>;
  /** What is in the cart now: the control holds no quantity of its own. */
  initialQuantity?: number;
  firstStep?: number;
  nextStep?: number;
  addButtonSize?: `${number}px`;
  unitOfMeasurement?: string;
  limits: Limit[];
  origin?: 'productCard' | 'productDetails' | 'cartItem';
  onChange?: (quantity: number) => void;
}

const CHIPS_SHOW = 3000;

const named = (part: 'increment_button' | 'increment_styled_button' | 'decrement_button') => {
  const label = translate(`accessibility.component.add_to_cart.${part}`);
  return { testID: label, accessibilityLabel: label };
};

/** A plus while the product isn't in the cart; then a bar with minus, quantity and plus. */
export function AddToCartButton({
  ref,
  initialQuantity = 0,
  firstStep = 1,
  nextStep = 1,
  addButtonSize = '28px',
  unitOfMeasurement,
  limits,
  origin,
  onChange,
}: AddToCartButtonProps) {
  const { showSnackbar } = useSnackBar();
  const { sendEvent } = useFacebook();
  const maySell = useSalesGate();
  const quantity = roundQuantity(initialQuantity);
  const isHeld = quantity > 0;
  const step = isHeld ? nextStep : firstStep;
  const isCard = origin === 'productCard';

  // The taps since the chips were last hidden. Each tap keeps them for the full time again.
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    if (!taps) return;
    const timer = setTimeout(() => setTaps(0), CHIPS_SHOW);
    return () => clearTimeout(timer);
  }, [taps]);

  // The bar stays while it closes.
  const [bar, setBar] = useState<'there' | 'opened' | null>(isHeld ? 'there' : null);
  if (isHeld && !bar) setBar(isCard ? 'opened' : 'there');
  if (!isHeld && bar && !isCard) setBar(null);

  const handleIncrement = useLoggedinAction((amount: number) => {
    if (!maySell()) return;
    const limit = exceededLimit(limits, quantity + amount);
    if (limit) showSnackbar(limit.message, limit.snackBarType);
    else onChange?.(roundQuantity(quantity + amount));
    if (isCard) setTaps(taps + 1);
    sendEvent({ eventName: EVENTS.ADD_TO_CART, args: [{ Item: '' }] });
  }, true);
  useImperativeHandle(ref, () => ({ handleIncrement }));

  const decrement = () => {
    if (!isHeld || !maySell()) return;
    onChange?.(stepDown(quantity, firstStep, nextStep));
    if (isCard) setTaps(taps + 1);
  };

  if (origin === 'productDetails' && !isHeld) {
    return (
      <Button {...named('increment_button')} minHeight={addButtonSize} onPress={() => handleIncrement(step)}>
        component.add_to_cart.add
      </Button>
    );
  }

  const isAtLimit = Boolean(exceededLimit(limits, quantity + step));
  const button = { size: addButtonSize, alignItems: 'center', justifyContent: 'center', reach: 8 } as const;
  const iconSize = origin === 'productDetails' ? 'lg' : 'sm';
  return (
    <Container
      flexDirection="row"
      justifyContent={isCard ? 'flex-end' : 'flex-start'}
      minWidth={isCard ? undefined : 104}
      style={styles.passing}
    >
      {taps > 0 && isHeld && (
        <Container position="absolute" left={0} right={0} bottom="100%" pb="t2">
          <AddToCartMultiSuggestions
            qntSuggestions={[step * 3, step * 5, step * 10]}
            unit={unitOfMeasurement}
            action={handleIncrement}
          />
        </Container>
      )}
      {bar && (
        <Bar isOpen={isHeld} opensAtOnce={bar === 'there'} onClosed={() => setBar(null)}>
          {isHeld && (
            <>
              <Touchable {...named('decrement_button')} {...button} onPress={decrement}>
                <AwesomeIcon
                  icon={quantity === firstStep ? 'trash' : 'minus'}
                  size={iconSize}
                  color="client.secondary.color"
                />
              </Touchable>
              <Text
                raw
                testID={translate('accessibility.component.add_to_cart.total_text')}
                accessibilityLabel={`${translate('accessibility.component.add_to_cart.total_text')}: ${quantity}`}
                aria-live="polite"
                flex={1}
                numberOfLines={1}
                textAlign="center"
                fontSize={iconSize}
                fontWeight="600"
                color="client.secondary.color"
              >
                {String(quantity)}
              </Text>
            </>
          )}
        </Bar>
      )}
      <Touchable
        {...named('increment_styled_button')}
        {...button}
        bg={isAtLimit ? 'gray.100' : 'client.secondary.backgroundColor'}
        style={bar ? styles.barEnd : isCard ? styles.round : styles.square}
        pressedOpacity={0.8}
        onPress={() => handleIncrement(step)}
      >
        <AwesomeIcon icon="plus" size={iconSize} color={isAtLimit ? 'gray.500' : 'client.secondary.color'} />
      </Touchable>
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
  barEnd: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  round: { borderRadius: 100 },
  square: { borderRadius: 8 },
});
