import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Cart = {
  Main: deferred(load, 'Cart'),
};
