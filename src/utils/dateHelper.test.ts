/*
 * Checks the date texts, the counting of days and the age limit against a clock that stands still,
 * in Portuguese and in the device's time zone.
 */
import { dateHelper, formatHours } from './dateHelper';

/**
 * They can be taken out of the object because they call each other through `dateHelper`, not
 * `this`.
 */
const { convert, differenceInDays, format, formatFromString, isMoreRecentThanNumberOfDays, weekday } = dateHelper;

// "Hoje" depends on this day. It's given in local time, so it's 5 March in any time zone.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 5, 22, 30) }));
afterEach(() => jest.useRealTimers());

// Each case is a function because the table is built before `beforeEach` sets the clock: a direct
// call to `weekday` would compare with the real day.
test.each([
  ['a server date-time', () => convert('2024-03-05T10:00:00'), '05/03/2024'],
  // As an instant it would be the evening before.
  ['a server date', () => formatFromString('2024-03-05'), '05/03/2024'],
  ['an instant, in local time', () => formatFromString('2024-03-05T01:00:00Z', 'dd MMM'), '04 mar'],
  ['other patterns', () => convert('05/03/2024', 'dd/MM/yyyy', "dd 'de' MMMM"), '05 de março'],
  ['a missing date', () => convert('') + convert(null) + formatFromString(undefined), ''],
  ['an invalid date', () => convert('amanhã') + formatFromString('amanhã') + format(new Date(NaN)), ''],
  ['the weekday of an invalid date', () => weekday('amanhã'), ''],
  ['today', () => weekday('2024-03-05'), 'Hoje'],
  ['another day', () => weekday('2024-03-10T00:00:00'), 'Domingo'],
  ['a time', () => formatHours('2024-03-05T07:03:00'), '07:03'],
  ['milliseconds', () => formatHours(new Date(2024, 2, 5, 19, 5).getTime()), '19:05'],
])('the text for %s', (_, read, text) => expect(read()).toBe(text));

test('days are counted by the calendar', () => {
  // Two minutes apart, but on either side of midnight.
  expect(differenceInDays(new Date(2024, 2, 6, 0, 1), new Date(2024, 2, 5, 23, 59))).toBe(1);
  // 22 hours apart, but on the same day.
  expect(differenceInDays(new Date(2024, 2, 5, 1), new Date(2024, 2, 5, 23))).toBe(0);
});

// The limit itself is excluded: one millisecond beyond three days is too old, one less is recent.
test.each([
  [1, false],
  [-1, true],
])('a time %i ms more than three days ago is more recent than three days: %s', (past, recent) => {
  // The fake clock doesn't advance between this `Date.now()` and the one in the function, so a
  // single millisecond is enough to decide.
  expect(isMoreRecentThanNumberOfDays(Date.now() - 3 * 86_400_000 - past, 3)).toBe(recent);
});
