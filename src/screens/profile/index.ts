/*
 * Defers both profile screens behind one dynamic import, picked by export name.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Profile = {
  MyProfile: lazyScreen(load, 'MyProfile'),
  ChangePassword: lazyScreen(load, 'ChangePassword'),
};
