import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Flyers = {
  Main: deferred(load, 'Flyers'),
  Details: deferred(load, 'FlyerDetails'),
};
