/*
 * Stories for a group of two items, whose labels are translation keys built from their values,
 * such as `component.menu.club`. `Controlled` fixes the value, so pressing the other item is
 * logged but doesn't select it.
 */
import { ToggleGroup } from './ToggleGroup';

const { Root, Item } = ToggleGroup;

export default {
  title: 'ToggleGroup',
  component: Root,
  args: {
    defaultValue: 'club',
    children: ['club', 'ecommerce'].map((side) => (
      <Item key={side} value={side}>
        {`component.menu.${side}`}
      </Item>
    )),
  },
  argTypes: { onValueChange: { action: 'selected' } },
  parameters: { controls: { exclude: ['children'] } },
};

export const Basic = {};
export const Primary = { args: { colorComposition: 'PRIMARY' } };
export const Controlled = { args: { value: 'ecommerce' } };
