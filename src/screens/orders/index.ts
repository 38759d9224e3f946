import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Orders = {
  History: deferred(load, 'OrderHistory'),
  Details: deferred(load, 'OrderDetails'),
  Review: deferred(load, 'OrderReview'),
  Pix: deferred(load, 'Pix'),
};
