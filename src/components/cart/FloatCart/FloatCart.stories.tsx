/*
 * Catalogue entries for the bar with fixed amounts: several items by default, and one item for the
 * singular wording.
 */
import { CartBar } from './CartBar';

export default {
  title: 'FloatCart',
  component: CartBar,
  args: { quantity: 3, subTotal: 1234.56, distanceToBottom: 15 },
  argTypes: { onPress: { action: 'opened the cart' } },
  parameters: { layout: 'fullscreen' },
};

export const Basic = {};
export const OneItem = { args: { quantity: 1, subTotal: 4.99 } };
