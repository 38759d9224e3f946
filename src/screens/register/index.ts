import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Register = {
  Main: deferred(load, 'RegisterScreen'),
};
