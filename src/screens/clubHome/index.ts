import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const ClubHome = {
  Main: deferredScreen(load, 'ClubHomeScreen'),
};
