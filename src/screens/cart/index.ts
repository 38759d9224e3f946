/*
 * Exposes the cart screen lazily, importing its module on demand.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Cart = {
  Main: lazyScreen(load, 'Cart'),
};
