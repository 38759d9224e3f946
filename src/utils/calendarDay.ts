import { toServerDay } from './toServerTime';

const ZONED = /T.*(Z|[+-]\d\d:?\d\d)$/;
const MIDNIGHT_UTC = /T00:00(:00(\.0+)?)?(Z|[+-]00:?00)$/;

/** Whether a date-time has a time zone, and so is an instant rather than a local time. */
export const hasTimeZone = (text: string) => ZONED.test(text);

/** The calendar day (yyyy-MM-dd) that the back end means, wherever the device is: an instant counts by its day in UTC. */
export function calendarDay(text?: string | null) {
  if (!text) return '';
  const instant = hasTimeZone(text) ? Date.parse(text) : Number.NaN;
  return (Number.isNaN(instant) ? text : new Date(instant).toISOString()).slice(0, 10);
}

/**
 * For values that may be either: midnight UTC means a calendar day, any other instant is a day in the device's time
 * zone.
 */
export const dayOfDateOrMoment = (text: string) =>
  hasTimeZone(text) && !MIDNIGHT_UTC.test(text) ? toServerDay(new Date(text)) : calendarDay(text);
