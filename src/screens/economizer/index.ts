import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Economizer = {
  Main: lazyScreen(load, 'Economizer'),
  Details: lazyScreen(load, 'EconomizerDetails'),
};
