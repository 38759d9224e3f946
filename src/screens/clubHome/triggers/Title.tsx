import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { textKey } from './textKey';
import { titleKeyOf, type TriggerItem } from './triggerItem';

/** The coupon that the card shows in place of a balance, or the programme's name. */
export const Title = ({ item }: { item: TriggerItem }) =>
  item.coupon ? (
    <Container flexShrink={1}>
      <Text raw alternative fontSize="xs" fontWeight="600">
        {item.coupon.title}
      </Text>
      <Text raw alternative fontSize="xs" color="gray.700">
        {item.coupon.description}
      </Text>
    </Container>
  ) : (
    <Text alternative fontSize="xs" flexShrink={1}>
      {textKey(item, titleKeyOf(item))}
    </Text>
  );
