import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Notifications = {
  Main: deferred(load, 'NotificationsScreen'),
};
