import type { CartPickUpScheduleQuery, DeliveryScheduleQuery } from '@/api/types.generated';
import { toCents } from '@/utils/money';

type Deliveries = NonNullable<DeliveryScheduleQuery['cartDeliverySchedule']>['deliveries'];
type Days = NonNullable<CartPickUpScheduleQuery['cartPickUpSchedule']>['scheduleDates'];

export type ScheduleTimeRange = NonNullable<NonNullable<Days[number]>['scheduleTimeRanges']>[number];

export interface ScheduleDay {
  date: string;
  scheduleTimeRanges: ScheduleTimeRange[];
}

/** A shipping method, or pickup, with its available days. */
export interface FreightSchedule {
  id: string;
  name: string;
  description: string;
  minOrderPrice: number;
  deliveryPrice: number;
  pickupOnlyProductsAllowed: boolean;
  hasMinValueOnCart: boolean;
  scheduleDates: ScheduleDay[];
}

const daysOf = (days: Days | null | undefined, defaultPrice: number): ScheduleDay[] =>
  (days ?? [])
    .filter((day) => day !== null)
    .map(({ date, scheduleTimeRanges }) => ({
      date,
      scheduleTimeRanges: (scheduleTimeRanges ?? []).map((range) => ({ ...range, price: range.price ?? defaultPrice })),
    }));

/** A time slot without a price of its own costs the shipping price once more: the back end does the same. */
export const deliverySchedules = (deliveries: Deliveries | undefined, total?: number | null): FreightSchedule[] =>
  (deliveries ?? [])
    .filter((delivery) => delivery !== null)
    .map((delivery) => {
      const deliveryPrice = delivery.deliveryPrice ?? 0;
      const minOrderPrice = delivery.minOrderPrice ?? 0;
      const hasMinValueOnCart = toCents(minOrderPrice) <= toCents(total);
      return {
        id: delivery.id,
        name: delivery.name ?? '',
        description: delivery.description ?? '',
        minOrderPrice,
        deliveryPrice,
        pickupOnlyProductsAllowed: Boolean(delivery.pickupOnlyProductsAllowed),
        hasMinValueOnCart,
        scheduleDates: hasMinValueOnCart ? daysOf(delivery.scheduleDates, deliveryPrice) : [],
      };
    });

export const pickUpSchedule = (days: Days | undefined): FreightSchedule => ({
  id: 'pickUp',
  name: 'PickUp',
  description: 'receive_in_store',
  minOrderPrice: 0,
  deliveryPrice: 0,
  pickupOnlyProductsAllowed: true,
  hasMinValueOnCart: true,
  scheduleDates: daysOf(days, 0),
});

/** Returns the index of the other of the first two methods, if it can be chosen and takes pickup-only products. */
export function optionForPickupOnly(schedules: readonly FreightSchedule[], index: number) {
  const other = 1 - index;
  const option = schedules[other];
  return option?.pickupOnlyProductsAllowed && option.hasMinValueOnCart ? other : undefined;
}
