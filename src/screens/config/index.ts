/*
 * Makes the `Config` export of `./screens` a screen whose module loads only once `load` is called.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Config = {
  Main: lazyScreen(load, 'Config'),
};
