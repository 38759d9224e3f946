/*
 * Checks both functions on the same texts, side by side. The results hold on a device in São
 * Paulo's time zone, three hours behind UTC.
 */
import { calendarDay, dayOfDateOrInstant } from './calendarDay';

// 01:30Z is still 22:30 on the 14th in São Paulo, which only the second function follows.
// 22:00-03:00 is 01:00Z on the 16th, which only the first one does.
test.each([
  ['2024-03-15', '2024-03-15', '2024-03-15'],
  ['2024-03-15T00:00:00Z', '2024-03-15', '2024-03-15'],
  ['2024-03-15T00:00:00.000+00:00', '2024-03-15', '2024-03-15'],
  ['2024-03-15T01:30:00Z', '2024-03-15', '2024-03-14'],
  ['2024-03-15T22:00:00-03:00', '2024-03-16', '2024-03-15'],
  ['2024-03-15T23:30:00', '2024-03-15', '2024-03-15'],
])('in São Paulo %s is the calendar day %s, and as a date or instant %s', (text, day, either) => {
  expect([calendarDay(text), dayOfDateOrInstant(text)]).toEqual([day, either]);
});
