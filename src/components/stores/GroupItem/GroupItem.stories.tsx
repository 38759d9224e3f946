/*
 * Shows GroupItem with a long name and many stores, and with a single store.
 */
import { GroupItem } from './GroupItem';

export default {
  title: 'GroupItem',
  component: GroupItem,
  args: { name: 'São José do Vale do Rio Preto', count: 12 },
  argTypes: { onPress: { action: 'chose the group' } },
};

export const Basic = {};
export const OneStore = { args: { name: 'Sumaré', count: 1 } };
