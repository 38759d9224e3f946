/*
 * Hands the loyalty card screen to `lazyScreen` with a dynamic import.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const LoyaltyCard = {
  Main: lazyScreen(load, 'LoyaltyCard'),
};
