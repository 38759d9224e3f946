export { AddressForm } from './form/AddressForm';
export { MyAddresses } from './book/MyAddresses';
