import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Stores = {
  Map: deferredScreen(load, 'Stores'),
  Details: deferredScreen(load, 'Details'),
};
