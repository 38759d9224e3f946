/*
 * Turns cashback events into what the history tab shows: sections by year, title keys and amount
 * badges. The functions are pure and take only the fields that they read, which lets the tests
 * pass small objects.
 */
import { CashbackHistoryType } from '@/api/enums.generated';
import type { CashbackHistoryQuery } from '@/api/types.generated';
import type { Color } from '@/theme';
import { dayOfDateOrInstant } from '@/utils/calendarDay';
import { currency } from '@/utils/currency';

export type CashbackEvent = NonNullable<CashbackHistoryQuery['cashbackHistory']>['items'][number];

/** Groups events by year, the latest first. Within a year they keep their order. */
export function byYear<Dated extends { date: string }>(events: readonly Dated[]) {
  // The year is that of the calendar day, not the first four characters of the raw date, which can
  // differ around New Year.
  const yearOf = ({ date }: Dated) => dayOfDateOrInstant(date).slice(0, 4);
  // Years have four digits, so comparing them as texts also orders them in time.
  return [...new Set(events.map(yearOf))]
    .sort((a, b) => b.localeCompare(a))
    .map((title) => ({ title, data: events.filter((event) => yearOf(event) === title) }));
}

/** The back end may send types that are newer than this app. */
export const eventTitle = ({ type }: Pick<CashbackEvent, 'type'>) =>
  `screen.cashback_main.tabs.history.event_type.${Object.hasOwn(CashbackHistoryType, type) ? type.toLowerCase() : 'other'}`;

export function amountBadge({ type, value }: Pick<CashbackEvent, 'type' | 'value'>): {
  text: string;
  bg: Color;
  color: Color;
} {
  // The sign is written separately, so the amount is formatted without its own: -5 gives "- R$
  // 5,00".
  const text = `${value > 0 ? '+' : '-'} ${currency(Math.abs(value))}`;
  if (value > 0) return { text, bg: 'success.backgroundColor', color: 'success.color' };
  if (type === 'ADJUSTMENT' || type === 'EXPIRED') return { text, bg: 'danger.backgroundColor', color: 'danger.color' };
  return { text, bg: 'gray.200', color: 'gray.800' };
}
