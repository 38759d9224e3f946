import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const ExternalSite = {
  Main: deferred(load, 'ExternalSite'),
};
