import type { OrderDetailsQuery, OrdersQuery } from '@/api/types.generated';

export type Order = NonNullable<OrderDetailsQuery['order']>;
/** As much of an order as the history knows. */
export type ListedOrder = NonNullable<NonNullable<NonNullable<OrdersQuery['orders']>['results']>[number]>;

/** Where an answer doesn't say, the status does. Without either, nothing tells that the money has arrived. */
export const isPaymentDue = ({ pendingPayment, orderStatus }: Pick<Order, 'pendingPayment' | 'orderStatus'>) =>
  pendingPayment ?? (!orderStatus || orderStatus === 'AWAITING_PAYMENT');

export const isDelivery = ({ deliveryType }: Pick<Order, 'deliveryType'>) => deliveryType === 'DELIVERY';
