/*
 * Checks when the `overlay` store clears itself and when callbacks run, on fake timers. The store
 * is shared by the tests, so each leaves it empty for the next.
 */
import { overlay } from './overlay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an overlay hides itself after its duration and then runs its callback once', () => {
  // The store must already be empty when the callback runs.
  const callback = jest.fn(() => expect(overlay.get()).toBeNull());
  overlay.show('error', { duration: 1000, callback });
  jest.advanceTimersByTime(999);
  expect(overlay.get()).toBe('error');
  expect(callback).not.toHaveBeenCalled();
  // Neither more time nor a late `hide` may run the callback again.
  jest.advanceTimersByTime(5000);
  overlay.hide();
  expect(callback).toHaveBeenCalledTimes(1);
});

test('a new overlay gets its full duration, and the callback of the one that it replaces still runs', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  overlay.show('success', { callback: first });
  jest.advanceTimersByTime(2000);
  overlay.show('warning', { callback: second });
  // The first callback runs at the moment of the replacement, without waiting for its own time to
  // end.
  expect([first, second].map((callback) => callback.mock.calls.length)).toEqual([1, 0]);
  // Had the first timer survived, it would have hidden the second overlay after 500 ms of these.
  jest.advanceTimersByTime(2499);
  expect(overlay.get()).toBe('loading');
  jest.advanceTimersByTime(1);
  expect(overlay.get()).toBeNull();
  expect([first, second].map((callback) => callback.mock.calls.length)).toEqual([1, 1]);
});

test('an overlay with `autoHide: false` stays until it is hidden', () => {
  overlay.show('loading', { autoHide: false });
  jest.advanceTimersByTime(60_000);
  expect(overlay.get()).toBe('loading');
  overlay.hide();
  expect(overlay.get()).toBeNull();
});
