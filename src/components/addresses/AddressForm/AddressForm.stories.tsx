/*
 * Storybook entries that show the form empty and, for editing, filled from an example address;
 * submitting does nothing.
 */
import { exampleAddresses } from '../examples';
import { AddressForm } from './AddressForm';

export default {
  title: 'AddressForm',
  component: AddressForm,
  args: { show: true, onSubmit: () => {} },
  argTypes: { onFormStatusChange: { action: 'reported its status' } },
};

export const Basic = {};
export const Editing = { args: { currentAddress: exampleAddresses[0] } };
