import { limitsOf } from '@/state/cart/limits';
import { AddToCartButton } from './AddToCartButton';

export default {
  title: 'AddToCartButton',
  component: AddToCartButton,
  args: { origin: 'productCard', initialQuantity: 0, limits: limitsOf({ stock: 5 }) },
};

export const NotInTheCart = {};
export const InTheCart = { args: { initialQuantity: 2 } };
export const AtTheLimit = { args: { initialQuantity: 5 } };
export const OnAPage = { args: { origin: 'productDetails', addButtonSize: '48px' } };
