import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Delivery = {
  DeliveryType: deferredScreen(load, 'DeliveryType'),
  DeliveryMode: deferredScreen(load, 'DeliveryMode'),
  SelectAddress: deferredScreen(load, 'SelectAddressScreen'),
  SelectStore: deferredScreen(load, 'StoresComponent'),
};
