/*
 * Offers the selection as a screen whose code is imported on demand.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const SelectStore = {
  Main: lazyScreen(load, 'SelectStore'),
};
