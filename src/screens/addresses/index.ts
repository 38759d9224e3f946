import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Addresses = {
  AddressForm: deferredScreen(load, 'AddressForm'),
  MyAddresses: deferredScreen(load, 'MyAddresses'),
};
