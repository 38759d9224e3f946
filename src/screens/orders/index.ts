/*
 * Lazy order screens that share one dynamic import, and so one loaded module.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Orders = {
  History: lazyScreen(load, 'OrderHistory'),
  Details: lazyScreen(load, 'OrderDetails'),
  Review: lazyScreen(load, 'OrderReview'),
  Pix: lazyScreen(load, 'Pix'),
};
