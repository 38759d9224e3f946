import type { CartProduct } from '@/state/cart/CartContext';
import { limitsOf } from '@/state/cart/limits';
import { stepSizes } from '@/state/cart/steps';
import { translate } from '@/translations';
import { formatNumber } from '@/utils/formatNumber';
import { roundQuantity } from '@/utils/money';

/** Returns the props of a product's stepper. */
export const stepsOf = (product: CartProduct) => ({
  ...stepSizes(product),
  unitOfMeasurement: product.unitOfMeasurement?.abbreviation || undefined,
  limits: limitsOf(product),
});

/** A step down from the first step leads to 0, which removes the product from the cart. */
export const stepDown = (quantity: number, firstStep: number, nextStep: number) =>
  quantity === firstStep ? 0 : Math.max(0, roundQuantity(quantity - nextStep));

/** Returns what screen readers say for a quantity. In Portuguese, "1.125" would be more than a thousand. */
export const spokenQuantity = (quantity: number) =>
  `${translate('accessibility.component.add_to_cart.total_text')}: ${formatNumber(quantity)}`;

/** Returns the suggested quantities with their texts. On a card, only two of them fit if a unit follows the number. */
export function suggestionsOf(quantities: number[], unit: string, size: 'sm' | 'md') {
  const suffix = size === 'sm' && unit.toLowerCase() === 'un' ? '' : unit;
  return quantities
    .slice(0, size === 'sm' && suffix ? 2 : undefined)
    .map(roundQuantity)
    .map((quantity) => ({ quantity, text: `+${Number.isInteger(quantity) ? quantity : toTenths(quantity)}${suffix}` }));
}

const toTenths = (quantity: number) => (Math.round(quantity * 10) / 10).toFixed(1);
