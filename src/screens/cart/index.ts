import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Cart = {
  Main: deferredScreen(load, 'Cart'),
};
