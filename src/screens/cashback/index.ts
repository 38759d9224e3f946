/*
 * Loads both cashback screens on demand through one shared dynamic import.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Cashback = {
  Main: lazyScreen(load, 'Cashback'),
  Activation: lazyScreen(load, 'CashbackActivation'),
};
