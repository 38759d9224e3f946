import { CartOnlinePaymentMethod, OrderStatus } from '@/api/enums.generated';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { isDelivery, type Order } from './order';

type Schedule = Pick<Order, 'scheduledDate' | 'initialScheduledTime' | 'finalScheduledTime'>;

/** Returns an empty string for a status that this version of the app doesn't know. */
export function statusText(order: Pick<Order, 'orderStatus' | 'deliveryType'>) {
  const { orderStatus: status } = order;
  if (!status || !Object.values(OrderStatus).includes(status)) return '';
  return translate(`screen.order_history.${isDelivery(order) ? 'delivery' : 'pickup'}_status.${status}`).toUpperCase();
}

const at = () => translate('screen.order_history.at');

/** "05/03/2024 às 14:30 | #5821" */
export function dateAndNumber({ id, createdDate }: Pick<Order, 'id' | 'createdDate'>) {
  const placedAt = dateHelper.formatFromString(createdDate, `dd/MM/yyyy '${at()}' HH:mm`);
  return placedAt ? `${placedAt} | #${id}` : `#${id}`;
}

/** The scheduled date is a calendar day: its time and time zone are ignored. */
export const scheduledDay = ({ scheduledDate }: Pick<Order, 'scheduledDate'>, pattern?: string) =>
  scheduledDate?.includes('T') ? dateHelper.convert(scheduledDate, undefined, pattern) : '';

const dayAndMonth = () => `dd '${translate('screen.order_history.of')}' MMMM`;

function withHours(day: string, { initialScheduledTime: from, finalScheduledTime: to }: Schedule) {
  return day && `${day} - ${from?.slice(0, 5) ?? ''} ${at()} ${to?.slice(0, 5) ?? ''}`;
}

/** "05 de março - 08:00 às 12:00"; empty without a day. */
export const scheduleText = (order: Schedule) => withHours(scheduledDay(order, dayAndMonth()), order);

/** Like `scheduleText`, but with "Hoje" and "Amanhã" for `today` (yyyy-MM-dd) and the day after. */
export function relativeScheduleText(order: Schedule, today: string) {
  if (!order.scheduledDate) return '';
  const day = dateHelper.parseDate(order.scheduledDate);
  const daysAhead = dateHelper.differenceInDays(day, dateHelper.parseDate(today));
  const relativeDay = [translate('date.today'), translate('date.tomorrow')][daysAhead];
  return withHours(relativeDay ?? dateHelper.format(day, dayAndMonth()), order);
}

type OnlinePayment = Order['onlinePayment'];

/** In lower case, as in the translation keys. Undefined for a method that is newer than this app. */
export function onlineMethod(payment: OnlinePayment) {
  const method = payment?.payment;
  return method && Object.hasOwn(CartOnlinePaymentMethod, method)
    ? (method.toLowerCase() as Lowercase<typeof method>)
    : undefined;
}

/** "Dinheiro", "Cartão de crédito **** 4242"; empty if the order has no known payment method. */
export function paymentText({ offlinePayment, onlinePayment }: Pick<Order, 'offlinePayment' | 'onlinePayment'>) {
  if (offlinePayment?.payment) return offlinePayment.payment;
  const method = onlineMethod(onlinePayment);
  if (!method) return '';
  const name = translate(`screen.order_details.payment_info.payment_methods.${method}`);
  const digits = onlinePayment?.cardNumber?.slice(-4);
  return digits ? `${name} **** ${digits}` : name;
}
