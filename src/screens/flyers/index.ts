import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Flyers = {
  Main: deferredScreen(load, 'Flyers'),
  Details: deferredScreen(load, 'FlyerDetails'),
};
