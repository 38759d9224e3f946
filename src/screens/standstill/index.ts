/*
 * Offers two screens that share one module, which is imported on demand.
 */
import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Standstill = {
  Unavailable: deferredScreen(load, 'UnavailableScreen'),
  Update: deferredScreen(load, 'UpdateScreen'),
};
