/*
 * Wraps the delivery screens in lazy components whose code comes from one shared dynamic import of
 * `./screens`.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Delivery = {
  DeliveryType: lazyScreen(load, 'DeliveryType'),
  DeliveryMode: lazyScreen(load, 'DeliveryMode'),
  SelectAddress: lazyScreen(load, 'SelectAddressScreen'),
  SelectStore: lazyScreen(load, 'StoresComponent'),
};
