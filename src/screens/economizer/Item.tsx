import type { PurchaseFragment } from '@/api/types.generated';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { DayColumn } from '@/components/DayColumn/DayColumn';
import { FlexFill } from '@/components/FlexFill/FlexFill';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { calendarDay } from '@/utils/calendarDay';
import { currency } from '@/utils/currency';
import { savingOf } from './savings';

const frame = { flexDirection: 'row', alignItems: 'center', gap: 't2', px: 't2', py: 't3', borderRadius: 8 } as const;

/** One purchase: when, where, what it cost and what it saved. */
export function Item({ item, onPress }: { item: PurchaseFragment; onPress: (purchase: PurchaseFragment) => void }) {
  const saving = savingOf(item.total_discount);
  const color = saving ? 'success.color' : 'gray.600';

  return (
    <Touchable accessibilityLabel={undefined} mx="t4" onPress={() => onPress(item)}>
      <Card {...frame} flexWrap="wrap" justifyContent="flex-end">
        <DayColumn day={calendarDay(item.date)} />
        <FlexFill baseWidth={80}>
          <Text raw fontSize="xs" color="gray.600" numberOfLines={2}>
            {item.unit?.name}
          </Text>
          <Text raw fontSize="md" fontWeight="600">
            {currency(item.total_spend)}
          </Text>
        </FlexFill>
        <Container bg={saving ? 'success.backgroundColor' : 'gray.200'} alignItems="center" p="t2" borderRadius={8}>
          <Text fontSize={11} color={color}>
            screen.economizer.purchase_discount_label
          </Text>
          <Container flexDirection="row" alignItems="center" gap="t1">
            <AwesomeIcon icon="coins" size="xs" color={color} />
            <Text raw fontWeight="600" color={color}>
              {currency(saving)}
            </Text>
          </Container>
        </Container>
      </Card>
    </Touchable>
  );
}

export const ShimmerItem = () => (
  <Card {...frame} mx="t4">
    <Shimmer width={40} height={36} />
    <Container flex={1} gap="t2">
      <Shimmer width={120} height={12} />
      <Shimmer width={80} height={18} />
    </Container>
    <Shimmer width={110} height={50} />
  </Card>
);
