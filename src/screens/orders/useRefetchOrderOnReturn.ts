import { useOrderDetailsLazyQuery } from '@/api';
import { useOnForeground } from '@/hooks/useOnForeground';

/**
 * Refetches an order each time the app returns to the foreground: the payment happens outside the app, and the order
 * moves on meanwhile.
 */
export function useRefetchOrderOnReturn(orderId: string | undefined) {
  const [refetchOrder] = useOrderDetailsLazyQuery({ fetchPolicy: 'network-only' });
  useOnForeground(() => {
    if (orderId) void refetchOrder({ variables: { orderId } });
  });
}
