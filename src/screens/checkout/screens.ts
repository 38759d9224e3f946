export { PaymentMethod } from './payment/PaymentMethodScreen';
export { ScheduleDate } from './schedule/ScheduleDateScreen';
export { CartSummary } from './summary/CartSummaryScreen';
