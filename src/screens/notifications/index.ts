import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Notifications = {
  Main: deferredScreen(load, 'NotificationsScreen'),
};
