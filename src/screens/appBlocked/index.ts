/*
 * Loads both blocking screens on demand, through one shared import function.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const AppBlocked = {
  Unavailable: lazyScreen(load, 'UnavailableScreen'),
  Update: lazyScreen(load, 'UpdateScreen'),
};
