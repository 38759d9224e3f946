/*
 * Draws the days of the chosen shipping method, or of pickup, with their time slots as one radio
 * group. Pressing a slot stores its id in the schedule provider, which derives the selected slot
 * from it, and that comes back here to highlight the button. If there are no days, a message takes
 * their place. The loading placeholder is built from the same rows as the real list.
 */
import type { ReactNode } from 'react';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useCart } from '@/state/cart/CartContext';
import { currency } from '@/utils/currency';
import { dateHelper } from '@/utils/dateHelper';
import { difference } from '@/utils/money';
import { useScheduleDate } from './ScheduleDateProvider';
import type { ScheduleDay, ScheduleTimeRange } from './schedules';

/**
 * The list is empty if no days are offered, but also if the cart is below the method's minimum,
 * because `deliverySchedules` then drops the days.
 */
export function ScheduleList({ scheduleDates }: { scheduleDates: ScheduleDay[] }) {
  if (!scheduleDates.length) return <NoSchedules />;
  return (
    <Card px="t4" accessibilityRole="radiogroup">
      {scheduleDates.map((day, index) => (
        <Day key={day.date} {...day} isFirst={index === 0} />
      ))}
    </Card>
  );
}

function NoSchedules() {
  const { isDelivery, option } = useScheduleDate();
  const { cartData } = useCart();
  // Tells the two reasons for an empty list apart. With a minimum of 50 and a cart of 42.50, the
  // shopper is told that 7.50 is lacking. Pickup has a minimum of 0, so it gets only the first
  // text.
  const shortfall = difference(option?.minOrderPrice, cartData?.cartTotalValue);
  return (
    <Card p="t6" gap="t2">
      <Text fontWeight="600" textAlign="center">
        {isDelivery
          ? 'screen.checkout.schedule_date.no_schedule_delivery'
          : 'screen.checkout.schedule_date.no_schedule_pickup'}
      </Text>
      {shortfall > 0 && (
        <Text textAlign="center" i18nProps={{ lack: currency(shortfall), amount: currency(option?.minOrderPrice) }}>
          screen.cart.min_cart_total
        </Text>
      )}
    </Card>
  );
}

/**
 * A day without slots keeps its row, with a faded date and nothing beside it.
 */
function Day({ date, scheduleTimeRanges, isFirst }: ScheduleDay & { isFirst: boolean }) {
  const weekday = dateHelper.weekday(date);
  const day = dateHelper.convert(date, undefined, 'd');
  const heading = (
    <Container alignItems="center" opacity={scheduleTimeRanges.length ? 1 : 0.5}>
      <Text raw fontSize="xs" textAlign="center">
        {weekday}
      </Text>
      <Text raw fontSize="2xl" fontWeight="600">
        {day}
      </Text>
    </Container>
  );
  return (
    <Row heading={heading} isFirst={isFirst}>
      {scheduleTimeRanges.map((range) => (
        <ScheduleTime key={range.id} range={range} day={`${weekday} ${day}`} />
      ))}
    </Row>
  );
}

/**
 * The fixed width of the heading lines up the slots of all days, whatever the length of the
 * weekday.
 */
const Row = ({ heading, isFirst, children }: { heading: ReactNode; isFirst?: boolean; children: ReactNode }) => (
  <Container
    flexDirection="row"
    alignItems="center"
    gap="t3"
    py="t3"
    borderTopWidth={isFirst ? 0 : 1}
    borderColor="gray.200"
  >
    <Container width={64}>{heading}</Container>
    <Container flex={1} gap="t2">
      {children}
    </Container>
  </Container>
);

/**
 * `day` is only used in the accessibility label: the same hours can recur on several days, and a
 * screen reader would otherwise not tell them apart.
 */
function ScheduleTime({ range, day }: { range: ScheduleTimeRange; day: string }) {
  const { scheduleTimeSelected, setScheduleTime } = useScheduleDate();
  // Compares ids, since a refetch brings new objects for the same slots. An id must be unique
  // across the method's days, or two buttons would light up together. A slot that has become
  // disabled is no longer the selected one.
  const isActive = scheduleTimeSelected?.id === range.id;
  const color = isActive ? 'client.secondary.color' : 'gray.800';
  const hours = `${range.fromTime ?? ''} ~ ${range.toTime ?? ''}`;
  // A price of 0 becomes an empty string, which is filtered out of the label and hides the price.
  // A delivery slot without its own price has already been given the shipping price, so it does
  // show one.
  const price = range.price ? currency(range.price) : '';

  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={[day, hours, price].filter(Boolean).join(', ')}
      aria-checked={isActive}
      disabled={Boolean(range.disabled)}
      opacity={range.disabled ? 0.5 : 1}
      minHeight={44}
      justifyContent="center"
      borderRadius={8}
      borderWidth={1}
      borderColor={isActive ? 'client.secondary.backgroundColor' : 'gray.300'}
      bg={isActive ? 'client.secondary.backgroundColor' : undefined}
      onPress={() => setScheduleTime(range)}
    >
      <Container flexDirection="row" flexWrap="wrap" justifyContent="center" columnGap="t3">
        {price ? (
          <Text raw fontWeight="600" color={color}>
            {price}
          </Text>
        ) : null}
        <Text raw color={color}>
          {hours}
        </Text>
      </Container>
    </Touchable>
  );
}

/**
 * One element can appear in many places, because React mounts a separate instance for each.
 */
const bar = <Shimmer height={44} style={{ width: '100%', borderRadius: 8 }} />;

export const ShimmerScheduleList = () => (
  <Card px="t4" pt="t4">
    {bar}
    {[0, 1, 2].map((day) => (
      <Row key={day} isFirst={day === 0} heading={bar}>
        {bar}
        {bar}
        {bar}
      </Row>
    ))}
  </Card>
);
