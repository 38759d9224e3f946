/*
 * Exposes two screens whose code loads through one shared dynamic import.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Stores = {
  Map: lazyScreen(load, 'Stores'),
  Details: lazyScreen(load, 'Details'),
};
