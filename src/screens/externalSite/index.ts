import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const ExternalSite = {
  Main: deferredScreen(load, 'ExternalSite'),
};
