export { DeliveryType } from './DeliveryType';
export { DeliveryMode } from './mode/DeliveryMode';
export { StoresComponent } from './picker/StoresComponent';
export { SelectAddressScreen } from './SelectAddressScreen';
