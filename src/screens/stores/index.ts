import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Stores = {
  Map: deferred(load, 'Stores'),
  Details: deferred(load, 'Details'),
};
