/*
 * Runs the bar on a real stepper with a stock of 5, so that its buttons work.
 */
import { limitsOf } from '@/state/cart/limits';
import { QuantityBar } from './QuantityBar';
import { useStepper } from './useStepper';

/**
 * `useStepper` is a hook, so it needs a component around it and can't be called in the args.
 */
const QuantityBarStory = ({ quantity, isLarge }: { quantity: number; isLarge: boolean }) => (
  <QuantityBar stepper={useStepper({ initialQuantity: quantity, limits: limitsOf({ stock: 5 }) })} isLarge={isLarge} />
);

export default { title: 'QuantityBar', component: QuantityBarStory, args: { quantity: 2, isLarge: false } };

export const InTheCart = {};
export const TheLastOne = { args: { quantity: 1 } };
export const Large = { args: { isLarge: true } };
