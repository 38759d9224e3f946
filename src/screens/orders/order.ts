import type { OrderDetailsQuery, OrdersQuery } from '@/api/types.generated';

export type Order = NonNullable<OrderDetailsQuery['order']>;
/** An order in the history, which has fewer fields. */
export type ListedOrder = NonNullable<NonNullable<NonNullable<OrdersQuery['orders']>['results']>[number]>;

/** If the response doesn't say whether the payment is due, the status does. Without either, it counts as due. */
export const isPaymentDue = ({ pendingPayment, orderStatus }: Pick<Order, 'pendingPayment' | 'orderStatus'>) =>
  pendingPayment ?? (!orderStatus || orderStatus === 'AWAITING_PAYMENT');

export const isDelivery = ({ deliveryType }: Pick<Order, 'deliveryType'>) => deliveryType === 'DELIVERY';
