/*
 * Tests the browser's watcher alone, with a `fetch` that answers with status 500 or fails, as
 * `browser.responds` says. The tests change `browser`, dispatch the events by hand and compare the
 * whole list of reports, including repeated values.
 */
import { watchReachability } from './index.web';

/** A fake `navigator`. The tests set whether it has a network, and whether the back end responds. */
const browser = { onLine: true, responds: true };
const { window, navigator, fetch } = globalThis;

beforeEach(() => {
  // Changed in place, as this same object serves as `navigator`.
  Object.assign(browser, { onLine: true, responds: true });
  Object.defineProperty(globalThis, 'navigator', { value: browser, configurable: true });
  Object.defineProperty(globalThis, 'window', { value: new EventTarget(), configurable: true });
  globalThis.fetch = async () => {
    if (!browser.responds) throw new TypeError('Failed to fetch');
    return new Response(null, { status: 500 });
  };
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  Object.defineProperty(globalThis, 'navigator', { value: navigator, configurable: true });
  Object.defineProperty(globalThis, 'window', { value: window, configurable: true });
  globalThis.fetch = fetch;
});

const settle = () => jest.advanceTimersByTimeAsync(0);

test('a browser is online if its back end responds, whatever the status', async () => {
  const reports: (boolean | null)[] = [];
  const stop = watchReachability('/graphql', (reachable) => reports.push(reachable));
  // Start-up doesn't wait for the probe.
  expect(reports.splice(0)).toEqual([true]);
  // The list was emptied above, so the next true is the probe's own report.
  await settle();
  expect(reports).toEqual([true]);

  browser.onLine = false;
  globalThis.window.dispatchEvent(new Event('offline'));
  await settle();
  expect(reports).toEqual([true, false]);

  // Now the system claims a network but the probe fails, which has to give a second false.
  Object.assign(browser, { onLine: true, responds: false });
  globalThis.window.dispatchEvent(new Event('online'));
  await settle();
  expect(reports).toEqual([true, false, false]);

  browser.responds = true;
  // Long enough for a retry to find the back end again, without another event.
  await jest.advanceTimersByTimeAsync(5000);
  expect(reports).toEqual([true, false, false, true]);

  stop();
  // After the end, this event must not add a fifth report.
  globalThis.window.dispatchEvent(new Event('offline'));
  await settle();
  expect(reports).toHaveLength(4);
});

test('a probe without a response is repeated', async () => {
  const reports: (boolean | null)[] = [];
  browser.onLine = false;
  const stop = watchReachability('/graphql', (reachable) => reports.push(reachable));
  // This is the fake set in `beforeEach`, not the original kept at the top, so putting it back
  // makes the back end respond again.
  const { fetch } = globalThis;
  // Never settles, so only a time limit in the watcher can lead to another probe.
  globalThis.fetch = () => new Promise(() => {});
  browser.onLine = true;
  globalThis.window.dispatchEvent(new Event('online'));
  await settle();
  globalThis.fetch = fetch;
  await jest.advanceTimersByTimeAsync(20_000);
  expect(reports).toEqual([false, false, true]);
  stop();
});
