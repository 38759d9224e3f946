import { renderHook } from '@testing-library/react-native';
import { isAvailableAsync, requestReview as ask } from 'expo-store-review';
import { startApp, withSandbox } from '@/testing/sandbox';
import { useAppReview } from './useAppReview';

withSandbox();
let app: ReturnType<typeof useAppReview>;
beforeEach(async () => {
  app = (await renderHook(useAppReview)).result.current;
  jest.mocked(ask).mockClear();
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00') });
  startApp();
});
afterEach(() => jest.useRealTimers());

const after = (days: number) => jest.setSystemTime(new Date(2026, 2, 1 + days, 12));

async function asksAfter(days: number) {
  after(days);
  jest.mocked(ask).mockClear();
  await app.requestReview();
  return jest.mocked(ask).mock.calls.length === 1;
}

test('a review is asked for after the first week, and then once a month', async () => {
  app.setInitialInstallDate();
  expect(await asksAfter(0)).toBe(false);
  app.setInitialInstallDate();
  expect(await asksAfter(7)).toBe(false);
  expect(await asksAfter(8)).toBe(true);
  expect(await asksAfter(38)).toBe(false);
  expect(await asksAfter(39)).toBe(true);
});

test('a failed request does not count', async () => {
  jest.mocked(isAvailableAsync).mockResolvedValueOnce(false);
  expect(await asksAfter(0)).toBe(false);
  jest.mocked(ask).mockRejectedValueOnce(new Error('no activity'));
  await app.requestReview();
  expect(await asksAfter(0)).toBe(true);
});
