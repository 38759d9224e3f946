/*
 * Renders one past order as a card in the history list. The whole card is a single touch target
 * that opens the details, so the underlined text at its end is only a hint and has no handler. At
 * most two products are previewed, and the count beside the total tells how many items there are.
 */
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import type { ListedOrder } from '../order';
import { StatusText } from '../StatusText';
import { dateAndNumber } from '../wording';

export function Order({ order }: { order: ListedOrder }) {
  const { navigate } = useNavigator();
  // Taken out here for the label and the press handler. The products below have an id too, which
  // hides this one inside their callback.
  const { id } = order;
  // A missing count becomes 0. Both 0 and 1 take the singular word, and the plural starts at 2.
  const count = order.quantityItems ?? 0;

  // The badge of a product joins quantity and unit without a space, so 2 and "kg" read "2kg". If
  // either is missing, the other stands alone.
  return (
    <Touchable
      testID={`orderHistoryOpen_${id}`}
      accessibilityLabel={translate('accessibility.screen.order_history.components.order_list.order', { id })}
      onPress={() => navigate('order_details', { id })}
    >
      <Card gap="t2" borderRadius={8} shadowProps={{ blur: 4 }}>
        <Container flexDirection="row" flexWrap="wrap" columnGap="t2">
          <Text raw fontSize="xs" color="gray.600">
            {dateAndNumber(order)}
          </Text>
          <StatusText order={order} fontSize="xs" flexGrow={1} textAlign="right" />
        </Container>
        <Container flexDirection="row" alignItems="baseline" gap="t3">
          <Text raw fontSize="2xl" fontWeight="600">
            {currency(order.orderTotalValue)}
          </Text>
          <Text
            raw
            color="gray.600"
          >{`${count} ${translate(`screen.order_history.${count > 1 ? 'items' : 'item'}`)}`}</Text>
        </Container>
        {order.orderItems?.slice(0, 2).map(({ id, name, quantity, product }) => (
          <Container key={id} flexDirection="row" alignItems="center" gap="t3">
            <Text raw flex={1} numberOfLines={1}>
              {name}
            </Text>
            <Container px="t2" py="t1/2" borderRadius={99} bg="client.secondary.backgroundColor">
              <Text raw fontSize="xs" fontWeight="600" color="client.secondary.color">
                {`${quantity ?? ''}${product?.unitOfMeasurement?.abbreviation ?? ''}`}
              </Text>
            </Container>
          </Container>
        ))}
        <Text mt="t2" textAlign="center" textDecoration="underline">
          screen.order_history.order_details
        </Text>
      </Card>
    </Touchable>
  );
}
