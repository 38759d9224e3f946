/*
 * Storybook entries that render the button with an example address and, without an address, with
 * its placeholder.
 */
import { exampleAddresses } from '../examples';
import { AddressButton } from './AddressButton';

export default {
  title: 'AddressButton',
  component: AddressButton,
  args: { subtitle: 'screen.address_form.address', placeholder: 'screen.cart.select_address' },
  argTypes: { onPress: { action: 'pressed' } },
};

export const Basic = { args: { address: exampleAddresses[0] } };
export const WithoutAddress = {};
