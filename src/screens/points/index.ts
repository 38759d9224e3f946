import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Points = {
  Main: deferred(load, 'Points'),
  History: deferred(load, 'PointsHistory'),
  Tutorial: deferred(load, 'PointsTutorial'),
  VoucherActivation: deferred(load, 'VoucherActivation'),
};
