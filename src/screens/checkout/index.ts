import { deferredScreen } from '@/components/Deferred/deferredScreen';

const load = () => import('./screens');

export const Checkout = {
  Summary: deferredScreen(load, 'CartSummary'),
  ScheduleDate: deferredScreen(load, 'ScheduleDate'),
  PaymentMethod: deferredScreen(load, 'PaymentMethod'),
};
