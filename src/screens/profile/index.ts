import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Profile = {
  MyProfile: deferredScreen(load, 'MyProfile'),
  ChangePassword: deferredScreen(load, 'ChangePassword'),
};
