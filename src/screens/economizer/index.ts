import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Economizer = {
  Main: deferred(load, 'Economizer'),
  Details: deferred(load, 'EconomizerDetails'),
};
