/*
 * Tells how an order is paid: upon delivery or online, by which method and, for an offline
 * payment, for how much money change is needed. Payment itself is left to PayOrder at the end of
 * the card. Placeholder lines stand in until the context has an order.
 */
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { currency } from '@/utils/currency';
import { PayOrder } from '../PayOrder';
import { paymentText } from '../wording';
import { useOrderDetails } from './OrderDetailsContext';

/** Rendered in two places: a pending payment shows near the top of the screen, a settled one at the end. */
export function PaymentInfo({ pendingPayment }: { pendingPayment: boolean }) {
  const { orderDetails: order, isLoading } = useOrderDetails();
  if (isLoading || !order) return <ShimmerPaymentInfo />;
  // Both places read the same order, and their opposite props let one of them through. A null or
  // missing flag becomes false, so such an order shows up in the place for settled payments.
  if (Boolean(order.pendingPayment) !== pendingPayment) return null;

  // An offlinePayment without a payment in it counts as online, which also leaves out the change
  // row below.
  const offline = order.offlinePayment?.payment ? order.offlinePayment : undefined;
  return (
    <Card mt="t4" gap="t1">
      <Text fontWeight="600">screen.order_details.payment_info.payment_type_label</Text>
      <Text>{`screen.order_details.payment_info.payment_type_${offline ? 'upon_delivery' : 'online'}`}</Text>
      <Text fontWeight="600" mt="t2">
        screen.order_details.payment_info.payment_method_label
      </Text>
      {/* In an array, because `Text` would parse "**" in a lone string as bold. */}
      <Text>{[paymentText(order)]}</Text>
      {offline?.change ? (
        <Container flexDirection="row" gap="t1">
          <Text>screen.order_details.payment_info.change_label</Text>
          <Text raw fontWeight="600">
            {currency(offline.change)}
          </Text>
        </Container>
      ) : null}
      <PayOrder order={order} origin="detail" />
    </Card>
  );
}

const ShimmerPaymentInfo = () => (
  <Card mt="t4" gap="t2">
    {[0, 1, 2, 3].map((line) => (
      <Shimmer key={line} width={120} />
    ))}
  </Card>
);
