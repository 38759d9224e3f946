import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Config = {
  Main: deferredScreen(load, 'Config'),
};
