/*
 * Loads the points screens lazily; all four share one import, so they arrive together.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Points = {
  Main: lazyScreen(load, 'Points'),
  History: lazyScreen(load, 'PointsHistory'),
  Tutorial: lazyScreen(load, 'PointsTutorial'),
  VoucherActivation: lazyScreen(load, 'VoucherActivation'),
};
