import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Register = {
  Main: deferredScreen(load, 'RegisterScreen'),
};
