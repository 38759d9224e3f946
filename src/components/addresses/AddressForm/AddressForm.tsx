import { AddressFormProvider, type AddressFormProps } from './AddressFormProvider';
import { AddressFormScreen } from './AddressFormScreen';

/** The fields of an address, without a button: its host takes the values and saves them. */
export const AddressForm = (props: AddressFormProps) => (
  // Another address is another form.
  <AddressFormProvider key={props.currentAddress?.id} {...props}>
    {props.show && <AddressFormScreen />}
  </AddressFormProvider>
);
