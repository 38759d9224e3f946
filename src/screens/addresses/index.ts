import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Addresses = {
  AddressForm: deferred(load, 'AddressForm'),
  MyAddresses: deferred(load, 'MyAddresses'),
};
