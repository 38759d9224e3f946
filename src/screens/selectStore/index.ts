import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const SelectStore = {
  Main: deferredScreen(load, 'SelectStore'),
};
