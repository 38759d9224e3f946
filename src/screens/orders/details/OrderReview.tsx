/*
 * Shows the review part of an order's details. A reviewed order gets a card with its fixed stars
 * and any comment, and one without a review gets a button to the review screen. Nothing appears
 * unless the store takes part in reviews and the order is delivered.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { translate } from '@/translations';
import { StarRating } from '../StarRating';
import { useOrderDetails } from './OrderDetailsContext';

/** The review of a delivered order, or a button to write one. */
export function OrderReview() {
  const { orderDetails: order } = useOrderDetails();
  const { navigate } = useNavigator();
  // Also covers the time before the order has loaded, so the code below can rely on `order`.
  if (!order?.store?.orderReview || order.orderStatus !== 'DELIVERED') return null;

  // A missing grade counts as 0 and fills no star. An empty comment leaves out the whole quote box
  // instead of showing a pair of empty quotation marks.
  return order.reviewed ? (
    <Card mt="t4" gap="t2" borderRadius={8}>
      <Text fontSize="lg">screen.order_details.review.title</Text>
      <StarRating value={order.reviewGrade ?? 0} isDisabled />
      {order.reviewComment ? (
        <Container flexDirection="row" alignItems="center" gap="t2" p="t2" borderRadius={4} bg="gray.300">
          <AwesomeIcon icon="message" type="regular" color="gray.900" />
          <Text raw flex={1} color="gray.900">{`"${order.reviewComment}"`}</Text>
        </Container>
      ) : null}
    </Card>
  ) : (
    <Touchable
      accessibilityLabel={translate('screen.order_details.review.button')}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="t2"
      mt="t4"
      minHeight={48}
      borderRadius={8}
      bg="client.secondary.backgroundColor"
      pressedOpacity={0.8}
      onPress={() => navigate('order_review', { id: order.id })}
    >
      <AwesomeIcon icon="star" type="regular" color="client.secondary.color" />
      <Text fontSize="md" fontWeight="600" color="client.secondary.color">
        screen.order_details.review.button
      </Text>
    </Touchable>
  );
}
