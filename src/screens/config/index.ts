import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Config = {
  Main: deferred(load, 'Config'),
};
