/*
 * Shows the row in Storybook in both states of `checked`, and logs its presses.
 */
import { RadioRow } from './RadioRow';

export default {
  title: 'RadioRow',
  component: RadioRow,
  args: { title: 'screen.cart.similar_item', subtitle: 'screen.cart.similar_item_desc', checked: false },
  argTypes: { onPress: { action: 'pressed' } },
};

export const Unchecked = {};
export const Checked = { args: { checked: true } };
