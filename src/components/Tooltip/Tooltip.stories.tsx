/*
 * Shows the tooltip around a short text. The args go to the trigger, so `size` and `iconName`
 * change the button and not the bubble.
 */
import type { ComponentProps } from 'react';
import { Text } from '@/components/Text/Text';
import { Tooltip } from './Tooltip';

const Example = (props: ComponentProps<typeof Tooltip.Trigger>) => (
  <Tooltip.Root>
    <Tooltip.Trigger {...props} />
    <Tooltip.Content>
      <Text>component.tooltip.wholesale_price</Text>
    </Tooltip.Content>
  </Tooltip.Root>
);

export default { title: 'Tooltip', component: Example, args: { iconName: 'box-open' } };

export const Basic = {};
export const Small = { args: { size: 'sm', iconName: 'percent' } };
