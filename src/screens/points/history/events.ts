/*
 * Turns points events into what the history shows: sections by day, a title key and lines of
 * detail. The functions keep no state and leave the events they receive unchanged. Unknown event
 * types get a general title and no details, so they still appear in the list.
 */
import { PointsHistoryEventType } from '@/api/enums.generated';
import type { PointsHistoryQuery } from '@/api/types.generated';
import { translate } from '@/translations';
import { calendarDay } from '@/utils/calendarDay';
import { currency } from '@/utils/currency';
import { dateHelper } from '@/utils/dateHelper';

export type PointsEvent = NonNullable<PointsHistoryQuery['getPointsHistory']>['items'][number];

export interface PointsHistorySection<Event> {
  key: string;
  data: Event[];
  year?: string;
  month?: string;
  title: string;
}

/** Groups events by day, in the order received. Only the first section of a year or month names it. */
export function groupByDay<Dated extends { date: string }>(events: readonly Dated[]): PointsHistorySection<Dated>[] {
  // A Map keeps the order in which its keys were first added, so a day stands where its first
  // event stood, even if more events of that day come later.
  const days = new Map<string, Dated[]>();
  for (const event of events) {
    const day = calendarDay(event.date);
    days.set(day, [...(days.get(day) ?? []), event]);
  }

  return [...days].map(([day, data], index, all) => {
    // Compares prefixes of the day keys. For 2024-03-02 after 2024-03-10, "2024-03" is first found
    // at index 0, not 1, so the month isn't named again.
    const isFirstOf = (period: string) => all.findIndex(([other]) => other.startsWith(period)) === index;
    // The month is a string such as "03"; Number("03") - 1 picks index 2 of the translated,
    // comma-separated names.
    const [year = '', month] = day.split('-');
    const weekday = dateHelper.convert(day, undefined, 'EEEE');
    return {
      key: day,
      data,
      year: isFirstOf(year) ? year : undefined,
      month: isFirstOf(`${year}-${month}`) ? translate('date.months').split(',')[Number(month) - 1] : undefined,
      title: translate('screen.points_history.event_date', {
        date: dateHelper.convert(day, undefined, 'd'),
        day: weekday.charAt(0).toUpperCase() + weekday.slice(1),
      }),
    };
  });
}

/** The back end may send types that are newer than this app. */
export const eventTitle = ({ type }: Pick<PointsEvent, 'type'>) =>
  `screen.points_history.points_event_title.${Object.hasOwn(PointsHistoryEventType, type) ? type.toLowerCase() : 'other'}`;

export function eventDetails({ type, unit, money, campaign }: PointsEvent): string[] {
  // Computed before the type is looked at, so currency() must also accept the missing money of
  // events such as campaigns.
  const values = { storeName: unit?.name, value: currency(money) };
  // The store line is dropped if the unit has no name, so the amount is always the last line.
  const linesWithUnit = (kind: 'purchase' | 'voucher_purchased') => [
    ...(unit?.name ? [translate(`screen.points_history.points_event_message.${kind}.first_line`, values)] : []),
    translate(`screen.points_history.points_event_message.${kind}.second_line`, values),
  ];

  switch (type) {
    case 'PURCHASE':
      return linesWithUnit('purchase');
    case 'VOUCHER_PURCHASED':
      return linesWithUnit('voucher_purchased');
    case 'VOUCHER_CANCELED':
      return [translate('screen.points_history.points_event_message.voucher_canceled', values)];
    case 'POINTS_EXPIRED':
      return [translate('screen.points_history.points_event_message.points_expired')];
    case 'POINTS_CAMPAIGN':
      // An empty campaign name would give a card that expands to a blank line.
      return campaign ? [campaign] : [];
    default:
      return [];
  }
}
