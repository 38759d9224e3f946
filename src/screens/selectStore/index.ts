import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const SelectStore = {
  Main: deferred(load, 'SelectStore'),
};
