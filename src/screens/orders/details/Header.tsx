/*
 * Sums up an order at the top of its details: date and number, status, total, item count, address
 * or store, and schedule. It reads the order from the details context and shows a shimmer until
 * the data is fresh. Delivery or pickup decides the labels and whether the address or the store
 * name is shown.
 */
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { currency } from '@/utils/currency';
import { LabelledValue } from '../LabelledValue';
import { isDelivery } from '../order';
import { StatusText } from '../StatusText';
import { dateAndNumber, scheduleText } from '../wording';
import { useOrderDetails } from './OrderDetailsContext';

export function Header() {
  const { orderDetails: order, isLoading } = useOrderDetails();
  // Loading wins even when a cached order exists, because its status and amounts may be out of
  // date.
  if (isLoading || !order) return <ShimmerHeader />;

  // No item count is shown for zero or a missing quantity; 1 takes the `single` label and 3 the
  // `multiple` one.
  const { quantityItems, shippingType, rescheduled } = order;
  // The symbol and the number have different font sizes, so the formatted total is cut at the
  // space. This needs `currency` to put the symbol first, and anything after a second space would
  // be dropped.
  const [symbol, amount] = currency(order.orderTotalValue).split(' ');
  // Feeds the label keys too: a rescheduled delivery reads `rescheduled_to.delivery`, an unchanged
  // pickup `scheduled_to.pickup`. The shipping type appears for deliveries only.
  const isForDelivery = isDelivery(order);

  return (
    <Container gap="t3">
      <Text raw color="gray.600">
        {dateAndNumber(order)}
      </Text>
      <Container bg="white" p="t2" borderWidth={1} borderColor="gray.100" borderRadius={8}>
        <StatusText order={order} testID="orderStatus" fontSize="md" textAlign="center" />
      </Container>
      <Container flexDirection="row" flexWrap="wrap" justifyContent="space-between" columnGap="t4">
        <Container flexDirection="row" alignItems="baseline" gap="t1">
          <Text raw fontWeight="600">
            {symbol}
          </Text>
          <Text raw fontSize="4xl" fontWeight="600">
            {amount}
          </Text>
        </Container>
        {quantityItems ? (
          <Container flexDirection="row" alignItems="baseline" gap="t1">
            <Text raw fontSize="4xl" fontWeight="600">
              {String(quantityItems)}
            </Text>
            <Text fontWeight="600">{`screen.order_details.header.items.${quantityItems > 1 ? 'multiple' : 'single'}`}</Text>
          </Container>
        ) : null}
      </Container>
      <LabelledValue
        label={`screen.order_details.header.${isForDelivery ? 'delivery_at' : 'pickup_at'}`}
        value={(isForDelivery ? order.address : order.store?.name) ?? ''}
      />
      <LabelledValue
        label={`screen.order_details.header.${rescheduled ? 'rescheduled_to' : 'scheduled_to'}.${isForDelivery ? 'delivery' : 'pickup'}`}
        value={scheduleText(order)}
      />
      {isForDelivery && shippingType ? (
        <LabelledValue label="screen.order_details.header.shipping_type" value={shippingType} />
      ) : null}
    </Container>
  );
}

/**
 * Roughly follows the layout of the real header, so the content moves little when it arrives. Each
 * block's delay is 400 more than the one before, which makes the shimmer run from top to bottom.
 */
const ShimmerHeader = () => (
  <Container gap="t3">
    <Shimmer width={140} />
    <Shimmer width={350} height={34} delay={400} />
    <Container flexDirection="row" justifyContent="space-between">
      <Shimmer width={120} height={34} delay={800} />
      <Shimmer width={60} height={34} delay={1200} />
    </Container>
    <Shimmer width={100} delay={1600} />
    <Shimmer width={140} height={21} delay={2000} />
    <Shimmer width={100} delay={2400} />
    <Shimmer width={140} height={21} delay={2800} />
  </Container>
);
