/*
 * Two notices in the order details that appear only when the order calls for them. Both read the
 * order from the context and render nothing before it has loaded, or if the field that triggers
 * them is empty.
 */
import { CheckboxBase } from '@/components/CheckboxBase/CheckboxBase';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { useOrderDetails } from './OrderDetailsContext';

/** The shopper's cancellation request and its status. */
export function CanceledCard() {
  // The empty object keeps the destructuring from throwing while there is no order. The date is
  // then undefined, and the card stays away.
  const { requestCancelDate, requestCancelReason, orderStatus } = useOrderDetails().orderDetails ?? {};
  if (!requestCancelDate) return null;
  // The first element of a row is its React key and also completes the translation key of its
  // label, so it can't be renamed alone. A status other than CANCELED, even a missing one, reads
  // as pending: the request has been made, but the order isn't cancelled yet.
  const rows = [
    ['date', dateHelper.formatFromString(requestCancelDate, "d 'de' MMMM 'de' yyyy 'às' HH:mm")],
    [
      'status',
      translate(`screen.order_history.cancel_order.status.${orderStatus === 'CANCELED' ? 'canceled' : 'pending'}`),
    ],
    ['reason', requestCancelReason ?? ''],
  ] as const;

  return (
    <Container mt="t4" p="t4" gap="t2" borderRadius={6} bg="danger.color">
      <Text role="heading" color="white" fontSize="md" fontWeight="600">
        screen.order_history.cancel_order.requested
      </Text>
      <Separator />
      {rows.map(([label, value]) => (
        <Container key={label} flexDirection="row" gap="t1">
          <Text raw color="white" fontWeight="600">
            {`${translate(`screen.order_history.cancel_order.label.${label}`)}:`}
          </Text>
          <Text raw flex={1} color="white">
            {value}
          </Text>
        </Container>
      ))}
    </Container>
  );
}

/** The retailer's own checkbox from the checkout, if the shopper ticked it. */
export function AlternativeLabel() {
  // The checkbox is for display only: it is ticked whenever it is rendered and has no press
  // handler.
  const { hasAlternativeLabel, alternativeLabel } = useOrderDetails().orderDetails ?? {};
  if (!hasAlternativeLabel) return null;
  return (
    <Container mt="t3" gap="t1">
      <Text color="gray.500">screen.checkout.summary.alternative_label</Text>
      <Container flexDirection="row" alignItems="center" gap="t2">
        <CheckboxBase
          checked
          iconSize={12}
          iconColor="client.secondary.backgroundColor"
          checkedBorderColor="client.secondary.backgroundColor"
          testID="alternative-label-checkbox"
          accessibilityLabel={alternativeLabel ?? undefined}
        />
        <Text raw flex={1}>
          {alternativeLabel}
        </Text>
      </Container>
    </Container>
  );
}
