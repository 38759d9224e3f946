import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Economizer = {
  Main: deferredScreen(load, 'Economizer'),
  Details: deferredScreen(load, 'EconomizerDetails'),
};
