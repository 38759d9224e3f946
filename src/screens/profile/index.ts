import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Profile = {
  MyProfile: deferred(load, 'MyProfile'),
  ChangePassword: deferred(load, 'ChangePassword'),
};
