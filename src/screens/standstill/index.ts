import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Standstill = {
  Unavailable: deferred(load, 'UnavailableScreen'),
  Update: deferred(load, 'UpdateScreen'),
};
