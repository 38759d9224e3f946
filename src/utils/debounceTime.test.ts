/*
 * Checks with a fake clock that each debouncer has a timer of its own.
 */
import { createDebounceTime } from './debounceTime';

test('a callback is delayed, and only replaced by the same caller', () => {
  jest.useFakeTimers();
  const done: string[] = [];
  const [save, tick] = [createDebounceTime(), createDebounceTime()];
  save(() => done.push('first'), 2000);
  save(() => done.push('save'), 2000);
  // Without a delay it's 300 ms. With a shared timer, this call would cancel "save".
  tick(() => done.push('tick'));
  jest.advanceTimersByTime(300);
  expect(done).toEqual(['tick']);
  // 300 + 1700 reaches the 2000 ms of "save"; "first" was replaced and never runs.
  jest.advanceTimersByTime(1700);
  expect(done).toEqual(['tick', 'save']);
  jest.useRealTimers();
});
