/*
 * Shows an order's status in its theme colour, or without a set colour when the status is absent.
 * Caller props are spread last and can override the defaults.
 */
import { Text, type TextProps } from '@/components/Text/Text';
import { useTheme } from '@/theme';
import type { Order } from './order';
import { statusText } from './wording';

export function StatusText({
  order,
  ...textProps
}: { order: Pick<Order, 'orderStatus' | 'deliveryType'> } & TextProps) {
  const { statusColors } = useTheme().screens.ordersHistory;
  return (
    <Text raw fontWeight="600" color={order.orderStatus ? statusColors[order.orderStatus] : undefined} {...textProps}>
      {statusText(order)}
    </Text>
  );
}
