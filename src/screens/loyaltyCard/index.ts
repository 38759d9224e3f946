import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const LoyaltyCard = {
  Main: deferredScreen(load, 'LoyaltyCard'),
};
