import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { currency } from '@/utils/currency';
import type { Order } from '../order';
import { paymentText, scheduledDay } from '../wording';

const fields = {
  store_name: (order: Order) => order.store?.name,
  order_value: ({ orderTotalValue }: Order) => orderTotalValue && currency(orderTotalValue),
  scheduled_for: (order: Order) => scheduledDay(order),
  payment_method: paymentText,
};

/** Reminds the shopper which order they are reviewing. */
export const OrderInfo = ({ order }: { order?: Order | null }) => (
  <Container flexDirection="row" flexWrap="wrap" rowGap="t4">
    {Object.entries(fields).map(([name, getValue]) => (
      <Container key={name} width="50%" pr="t2">
        <Text fontWeight="500">{`screen.order_review.order_info.${name}`}</Text>
        {/* In an array, because `Text` would parse "**" in a lone string as bold. */}
        {order ? <Text>{[getValue(order) || '-']}</Text> : <Shimmer width={100} height={20} />}
      </Container>
    ))}
  </Container>
);
