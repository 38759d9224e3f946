import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const ClubHome = {
  Main: deferred(load, 'ClubHomeScreen'),
};
