import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Auth = {
  Main: deferred(load, 'AuthScreen'),
};
