import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const LoyaltyCard = {
  Main: deferred(load, 'LoyaltyCard'),
};
