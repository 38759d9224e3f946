import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Auth = {
  Main: deferredScreen(load, 'AuthScreen'),
};
