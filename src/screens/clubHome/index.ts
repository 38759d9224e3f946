/*
 * Exports the club's home screen, whose code loads through a dynamic import.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const ClubHome = {
  Main: lazyScreen(load, 'ClubHomeScreen'),
};
