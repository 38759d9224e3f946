/*
 * Shows the button for a product outside the cart, in it, and at the limit set by a stock of 5.
 */
import { limitsOf } from '@/state/cart/limits';
import { AddToCartButton } from './AddToCartButton';

export default {
  title: 'AddToCartButton',
  component: AddToCartButton,
  args: { initialQuantity: 0, limits: limitsOf({ stock: 5 }) },
};

export const NotInTheCart = {};
export const InTheCart = { args: { initialQuantity: 2 } };
export const AtTheLimit = { args: { initialQuantity: 5 } };
