/*
 * Wraps both flyer screens around one shared dynamic import.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Flyers = {
  Main: lazyScreen(load, 'Flyers'),
  Details: lazyScreen(load, 'FlyerDetails'),
};
