/*
 * Catalogue entries for the field button, once without a value and once filled, with the press
 * logged as an action.
 */
import { FieldButton } from './FieldButton';

export default {
  title: 'FieldButton',
  component: FieldButton,
  args: { label: 'screen.cart.coupon', placeholder: 'screen.cart.coupon_placeholder' },
  argTypes: { onPress: { action: 'pressed' } },
};

export const Empty = {};
export const Filled = { args: { value: 'FRETEGRATIS' } };
