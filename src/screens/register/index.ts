/*
 * Offers the registration screen without importing its code up front: `load` fetches it on demand.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Register = {
  Main: lazyScreen(load, 'RegisterScreen'),
};
