/*
 * Shows the shopper's active order as a card above the history, with its schedule, item count,
 * total and status. Payment is offered right here through PayOrder, so the shopper needn't open
 * the details first. The card takes the order as a prop and keeps no state of its own.
 */
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { useToday } from '@/hooks/useToday';
import { currency } from '@/utils/currency';
import { LabelledValue } from '../LabelledValue';
import type { ListedOrder } from '../order';
import { PayOrder } from '../PayOrder';
import { StatusText } from '../StatusText';
import { useRefetchOrderOnReturn } from '../useRefetchOrderOnReturn';
import { relativeScheduleText } from '../wording';

export function ActiveOrder({ order }: { order: ListedOrder }) {
  const { navigate } = useNavigator();
  // The text is relative to the current day, such as "tomorrow", so the day is an input here. An
  // order without a schedule text gets no row for it.
  const schedule = relativeScheduleText(order, useToday());
  // The payment or the status can change while the shopper is away, for example in a payment app.
  // This lets the card catch up on return.
  useRefetchOrderOnReturn(order.id);

  // A missing item count shows as 0. The underlined link to the details is added only while
  // pendingPayment is true.
  return (
    <Card testID="activeOrder" mb="t6" gap="t3" borderRadius={8} shadowProps={{ blur: 4 }}>
      <Text raw color="gray.600">{`#${order.id}`}</Text>
      {schedule ? <LabelledValue label="screen.order_history.schedule" value={schedule} /> : null}
      <Container flexDirection="row" gap="t4">
        <LabelledValue flex={1} label="screen.order_history.qty_items" value={String(order.quantityItems ?? 0)} />
        <LabelledValue flex={1} label="screen.order_history.total_purchase" value={currency(order.orderTotalValue)} />
      </Container>
      <Container py="t3" borderTopWidth={1} borderBottomWidth={1} borderColor="gray.200">
        <StatusText order={order} fontSize="md" textAlign="center" />
      </Container>
      <Container>
        <PayOrder order={order} origin="history" />
        {order.pendingPayment && (
          <Button
            variant="default"
            size="sm"
            mt="t2"
            fontWeight="400"
            textDecoration="underline"
            onPress={() => navigate('order_details', { id: order.id })}
          >
            screen.order_history.order_details
          </Button>
        )}
      </Container>
    </Card>
  );
}
