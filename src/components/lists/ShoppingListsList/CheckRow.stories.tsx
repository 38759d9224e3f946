/*
 * Shows the row unchecked and checked; `Checked` overrides the shared args with its state and a
 * mark color.
 */
import { Text } from '@/components/Text/Text';
import { CheckRow } from './CheckRow';

export default {
  title: 'CheckRow',
  component: CheckRow,
  args: { name: 'Pão francês', checked: false, children: <Text raw>Pão francês</Text> },
};

export const Unchecked = {};
export const Checked = { args: { checked: true, markColor: 'client.secondary.backgroundColor' } };
