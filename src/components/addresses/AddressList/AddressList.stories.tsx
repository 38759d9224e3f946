/*
 * Shows the address list with the example addresses: complete, before the data has arrived, and
 * without the add row. Each story overrides just the arguments in which it differs from the shared
 * ones.
 */
import { exampleAddresses } from '../examples';
import { AddressList } from './AddressList';

export default {
  title: 'AddressList',
  component: AddressList,
  args: { data: exampleAddresses, type: 'list', isFetched: true, showAddNew: true },
  argTypes: {
    onPress: { action: 'pressed the row' },
    onPressRadioButton: { action: 'pressed the radio button' },
    onPressMoreButton: { action: 'pressed the menu button' },
    onAddNew: { action: 'pressed the add button' },
  },
};

export const Basic = {};
export const Loading = { args: { isFetched: false } };
/**
 * The flag alone brings up the limit text; the list doesn't count its two addresses.
 */
export const AtTheLimit = { args: { showAddNew: false } };
