/*
 * Names three checkout screens that share one dynamic import of the screens module.
 */
import { lazyScreen } from '@/components/Deferred/lazyScreen';

const load = () => import('./screens');

export const Checkout = {
  Summary: lazyScreen(load, 'CartSummary'),
  ScheduleDate: lazyScreen(load, 'ScheduleDate'),
  PaymentMethod: lazyScreen(load, 'PaymentMethod'),
};
