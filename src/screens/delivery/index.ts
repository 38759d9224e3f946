import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Delivery = {
  DeliveryType: deferred(load, 'DeliveryType'),
  DeliveryMode: deferred(load, 'DeliveryMode'),
  SelectAddress: deferred(load, 'SelectAddressScreen'),
  SelectStore: deferred(load, 'StoresComponent'),
};
