/*
 * Checks when the hook asks the store for a review, by moving a fake clock from day to day and
 * counting the calls of the mocked `requestReview`.
 */
import { renderHook } from '@testing-library/react-native';
import { isAvailableAsync, requestReview } from 'expo-store-review';
import { startApp, withSandbox } from '@/testing/sandbox';
import { useAppReview } from './useAppReview';

withSandbox();
let appReview: ReturnType<typeof useAppReview>;
beforeEach(async () => {
  appReview = (await renderHook(useAppReview)).result.current;
  jest.mocked(requestReview).mockClear();
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00') });
  startApp();
});
afterEach(() => jest.useRealTimers());

/**
 * Days past the end of March roll over: day 38 is 8 April.
 */
const goToDay = (days: number) => jest.setSystemTime(new Date(2026, 2, 1 + days, 12));

async function isRequestedAfter(days: number) {
  goToDay(days);
  // Drops earlier calls, including the rejected one below, so that exactly one new call counts.
  jest.mocked(requestReview).mockClear();
  await appReview.requestReview();
  return jest.mocked(requestReview).mock.calls.length === 1;
}

// Day 7 is still too early and day 8 is not. The next request waits until day 39, 31 days later.
test('a review is requested after the first week, and then once a month', async () => {
  appReview.setInitialInstallDate();
  expect(await isRequestedAfter(0)).toBe(false);
  appReview.setInitialInstallDate();
  expect(await isRequestedAfter(7)).toBe(false);
  expect(await isRequestedAfter(8)).toBe(true);
  expect(await isRequestedAfter(38)).toBe(false);
  expect(await isRequestedAfter(39)).toBe(true);
});

// Neither an unavailable store nor a rejected request uses up the turn, so a third try on the same
// day goes through.
test('a failed request does not count', async () => {
  jest.mocked(isAvailableAsync).mockResolvedValueOnce(false);
  expect(await isRequestedAfter(0)).toBe(false);
  jest.mocked(requestReview).mockRejectedValueOnce(new Error('no activity'));
  await appReview.requestReview();
  expect(await isRequestedAfter(0)).toBe(true);
});
