import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Cashback = {
  Main: deferredScreen(load, 'Cashback'),
  Activation: deferredScreen(load, 'CashbackActivation'),
};
