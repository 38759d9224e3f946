import type { CartProduct } from '@/state/cart/CartContext';
import { limitsOf } from '@/state/cart/limits';
import { stepSizes } from '@/state/cart/steps';
import { roundQuantity } from '@/utils/money';

/** What a stepper needs to know of its product. */
export const stepsOf = (product: CartProduct) => ({
  ...stepSizes(product),
  unitOfMeasurement: product.unitOfMeasurement?.abbreviation || undefined,
  limits: limitsOf(product),
});

/** From the first step, a step down empties the line. */
export const stepDown = (quantity: number, firstStep: number, nextStep: number) =>
  quantity === firstStep ? 0 : Math.max(0, roundQuantity(quantity - nextStep));

/** The quick quantities with their texts. On a card, a unit behind the number leaves room for two only. */
export function suggestionsOf(quantities: number[], unit: string, size: 'sm' | 'md') {
  const suffix = size === 'sm' && unit.toLowerCase() === 'un' ? '' : unit;
  return quantities
    .slice(0, size === 'sm' && suffix ? 2 : undefined)
    .map(roundQuantity)
    .map((quantity) => ({ quantity, text: `+${Number.isInteger(quantity) ? quantity : toTenths(quantity)}${suffix}` }));
}

const toTenths = (quantity: number) => (Math.round(quantity * 10) / 10).toFixed(1);
