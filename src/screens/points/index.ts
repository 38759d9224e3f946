import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Points = {
  Main: deferredScreen(load, 'Points'),
  History: deferredScreen(load, 'PointsHistory'),
  Tutorial: deferredScreen(load, 'PointsTutorial'),
  VoucherActivation: deferredScreen(load, 'VoucherActivation'),
};
