import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Orders = {
  History: deferredScreen(load, 'OrderHistory'),
  Details: deferredScreen(load, 'OrderDetails'),
  Review: deferredScreen(load, 'OrderReview'),
  Pix: deferredScreen(load, 'Pix'),
};
