/*
 * Hands lazyScreen a dynamic import, so the screens can load on demand.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Auth = {
  Main: lazyScreen(load, 'AuthScreen'),
};
