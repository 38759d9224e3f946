import { AccessibilityInfo } from 'react-native';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSnackBar } from '@/hooks/useSnackBar';
import { exceededLimit, type Limit } from '@/state/cart/limits';
import { roundQuantity } from '@/utils/money';
import { spokenQuantity, stepDown } from './steps';
import { useSalesGate } from './useSalesGate';

export interface StepperProps {
  /** The quantity in the cart: a stepper has no state of its own. */
  initialQuantity?: number;
  firstStep?: number;
  nextStep?: number;
  limits: Limit[];
  onChange?: (quantity: number) => void;
}

export type Stepper = ReturnType<typeof useStepper>;

/**
 * Steps a quantity up and down, if `useSalesGate` allows it. A step up also needs a login and must respect the limits.
 * `onStep` runs even if a limit refuses the step.
 */
export function useStepper(
  { initialQuantity = 0, firstStep = 1, nextStep = 1, limits, onChange }: StepperProps,
  onStep?: () => void,
) {
  const { showSnackbar } = useSnackBar();
  const { sendEvent } = useFacebook();
  const canChangeCart = useSalesGate();
  const quantity = roundQuantity(initialQuantity);
  const step = quantity > 0 ? nextStep : firstStep;

  const changeTo = (newQuantity: number) => {
    onChange?.(newQuantity);
    // For screen readers on phones. In browsers, the quantity is a live region.
    AccessibilityInfo.announceForAccessibility(spokenQuantity(newQuantity));
  };

  const handleIncrement = useLoggedinAction((amount: number) => {
    if (!canChangeCart()) return;
    const limit = exceededLimit(limits, quantity + amount);
    if (limit) showSnackbar(limit.message, limit.snackBarType);
    else changeTo(roundQuantity(quantity + amount));
    onStep?.();
    sendEvent({ eventName: EVENTS.ADD_TO_CART, args: [{ Item: '' }] });
  }, true);

  const handleDecrement = () => {
    if (!quantity || !canChangeCart()) return;
    changeTo(stepDown(quantity, firstStep, nextStep));
    onStep?.();
  };

  return {
    quantity,
    step,
    /** The next step down removes the product. */
    isLast: quantity === firstStep,
    isAtLimit: Boolean(exceededLimit(limits, quantity + step)),
    handleIncrement,
    handleDecrement,
  };
}
