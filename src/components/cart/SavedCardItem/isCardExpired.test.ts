/*
 * Checks the moments around a month's end, a leap day included, and texts that aren't a date.
 */
import { isCardExpired } from './isCardExpired';

test.each([
  ['02/2028', '2028-02-29T23:59:59', false],
  ['02/2028', '2028-03-01T00:00:00', true],
  ['12/2027', '2027-12-31T12:00:00', false],
  ['12/2027', '2028-01-01T00:00:00', true],
  ['13/2020', '2028-01-01T00:00:00', false],
  ['', '2028-01-01T00:00:00', false],
])('a card that is valid until "%s" has expired on %s: %s', (expirationDate, now, isExpired) => {
  // `now` is passed in, so the results don't depend on the day the tests run.
  expect(isCardExpired(expirationDate, new Date(now))).toBe(isExpired);
});
