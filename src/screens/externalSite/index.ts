import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const ExternalSite = {
  Main: lazyScreen(load, 'ExternalSite'),
};
