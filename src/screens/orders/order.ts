import type { OrderDetailsQuery, OrdersQuery } from '@/api/types.generated';

export type Order = NonNullable<OrderDetailsQuery['order']>;
/** As much of an order as the history knows. */
export type ListedOrder = NonNullable<NonNullable<NonNullable<OrdersQuery['orders']>['results']>[number]>;

export const isDelivery = ({ deliveryType }: Pick<Order, 'deliveryType'>) => deliveryType === 'DELIVERY';
