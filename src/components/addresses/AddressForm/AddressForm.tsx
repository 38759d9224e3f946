import { AddressFormProvider, type AddressFormProps } from './AddressFormProvider';
import { AddressFormScreen } from './AddressFormScreen';

/** The fields of an address, without a button: the parent gets the values and saves them. */
export const AddressForm = (props: AddressFormProps) => (
  // The key remounts the form for another address.
  <AddressFormProvider key={props.currentAddress?.id} {...props}>
    {props.show && <AddressFormScreen />}
  </AddressFormProvider>
);
