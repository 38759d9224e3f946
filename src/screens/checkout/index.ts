import { deferred } from '@/components/Deferred/deferred';

const load = () => import('./screens');

export const Checkout = {
  Summary: deferred(load, 'CartSummary'),
  ScheduleDate: deferred(load, 'ScheduleDate'),
  PaymentMethod: deferred(load, 'PaymentMethod'),
};
