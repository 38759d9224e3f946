/*
 * Hands the notifications screen to `lazyScreen` with a dynamic import.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Notifications = {
  Main: lazyScreen(load, 'NotificationsScreen'),
};
