import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Cashback = {
  Main: deferred(load, 'Cashback'),
  Activation: deferred(load, 'CashbackActivation'),
};
