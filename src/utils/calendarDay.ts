import { toServerDay } from './toServerTime';

const ZONED = /T.*(Z|[+-]\d\d:?\d\d)$/;
const MIDNIGHT_UTC = /T00:00(:00(\.0+)?)?(Z|[+-]00:?00)$/;

/** Whether a date-time has a time zone, and so is an instant rather than a local time. */
export const hasTimeZone = (text: string) => ZONED.test(text);

/**
 * Returns the calendar day (yyyy-MM-dd) that the back end means: for an instant its day in UTC, wherever the device is.
 */
export function calendarDay(text?: string | null) {
  if (!text) return '';
  const instant = hasTimeZone(text) ? Date.parse(text) : Number.NaN;
  return (Number.isNaN(instant) ? text : new Date(instant).toISOString()).slice(0, 10);
}

/**
 * Returns the day of a value that may be a calendar day or an instant: midnight UTC means a calendar day, any other
 * instant counts in the device's time zone.
 */
export const dayOfDateOrInstant = (text: string) =>
  hasTimeZone(text) && !MIDNIGHT_UTC.test(text) ? toServerDay(new Date(text)) : calendarDay(text);
