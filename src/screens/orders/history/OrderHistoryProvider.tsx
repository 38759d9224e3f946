import type { ReactNode } from 'react';
import { useOrdersPaginatedQuery } from '@/api';
import { listStates, refreshStates } from '@/components/List/queryStates';
import { requiredContext } from '@/utils/requiredContext';
import type { ListedOrder } from '../order';

/** The shopper's orders, page by page. The first one is separate while it's active. */
function useOrders() {
  const query = useOrdersPaginatedQuery({ variables: { page: 1, pageSize: 10 } });
  const results = (query.data?.orders?.results ?? []) as ListedOrder[];
  // A new order shifts the pages by one: the last order of a page comes again with the next page.
  const orders = [...new Map(results.map((order) => [order.id, order])).values()];
  const orderActive = orders[0]?.active ? orders[0] : undefined;

  return {
    orderActive,
    orderList: orderActive ? orders.slice(1) : orders,
    hasNoOrders: query.data !== undefined && !orders.length,
    states: { ...listStates(query), ...refreshStates(query) },
  };
}

export const [OrderHistoryContext, useOrderHistory] =
  requiredContext<ReturnType<typeof useOrders>>('OrderHistoryProvider');

export function OrderHistoryProvider({ children }: { children: ReactNode }) {
  return <OrderHistoryContext value={useOrders()}>{children}</OrderHistoryContext>;
}
