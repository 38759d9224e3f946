import type { ReactNode } from 'react';
import { useOrdersQuery } from '@/api';
import { listStates, refreshStates } from '@/components/List/queryStates';
import { requiredContext } from '@/utils/requiredContext';
import type { ListedOrder } from '../order';

/** The shopper's orders, page by page. The first is set apart while it's under way. */
function useOrders() {
  const query = useOrdersQuery({
    variables: { page: 1, pageSize: 10 },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const held = query.data?.orders;
  const results = (held?.results ?? []) as ListedOrder[];
  // An order placed meanwhile moves the pages on by one: the last of a page comes again with the next.
  const orders = [...new Map(results.map((order) => [order.id, order])).values()];
  const orderActive = orders[0]?.active ? orders[0] : undefined;

  // The held list names its last page: one that failed is asked again, and a refresh counts anew.
  const fetchNextPage = () => {
    const page = (held?.page ?? 1) + 1;
    if (!query.loading && page <= (held?.pages ?? 0)) void query.fetchMore({ variables: { page } });
  };

  return {
    orderActive,
    orderList: orderActive ? orders.slice(1) : orders,
    hasNone: query.data !== undefined && !orders.length,
    states: { ...listStates({ ...query, fetchNextPage }), ...refreshStates(query) },
  };
}

export const [OrderHistoryContext, useOrderHistory] =
  requiredContext<ReturnType<typeof useOrders>>('OrderHistoryProvider');

export function OrderHistoryProvider({ children }: { children: ReactNode }) {
  return <OrderHistoryContext value={useOrders()}>{children}</OrderHistoryContext>;
}
