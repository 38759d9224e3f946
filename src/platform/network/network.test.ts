/*
 * Runs one suite against both the phone's and the browser's watcher, on fake timers and with a
 * fake `fetch` that obeys the `network` variable. The tests switch the system's state with
 * `changeNetwork`, let time pass, and compare everything that has been collected in `reports`. The
 * globals replaced for this are put back after each test.
 */
import * as NetInfo from '@react-native-community/netinfo';
import { watchReachability as watchOnPhone } from '@/platform/network';
import { watchReachability as watchInBrowser } from './index.web';

const { report } = NetInfo as unknown as { report: (isConnected: boolean, type?: string) => void };
const { window, navigator, fetch } = globalThis;

/** What the network does with requests. Those that it swallows fail in the end. */
let network: 'delivers' | 'fails' | 'swallows';
/**
 * Calling one of these lets its hanging request go on, and so fail.
 */
let failSwallowed: (() => void)[];
/**
 * Not reset between tests: one that reads it has to set it to 0 first.
 */
let requestCount: number;
const reports: boolean[] = [];

beforeEach(() => {
  [network, failSwallowed] = ['delivers', []];
  reports.length = 0;
  Object.defineProperty(globalThis, 'navigator', { value: { onLine: true }, configurable: true });
  Object.defineProperty(globalThis, 'window', { value: new EventTarget(), configurable: true });
  globalThis.fetch = async () => {
    requestCount++;
    // Hangs until a test calls the stored function, then falls through to the error below.
    if (network === 'swallows') await new Promise<void>((resolve) => failSwallowed.push(resolve));
    else if (network === 'delivers') return new Response(null, { status: 500 });
    throw new TypeError('Network request failed');
  };
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  Object.defineProperty(globalThis, 'navigator', { value: navigator, configurable: true });
  Object.defineProperty(globalThis, 'window', { value: window, configurable: true });
  globalThis.fetch = fetch;
});

/**
 * The async variant also lets promises settle between timers, so `pass(0)` is enough for a
 * response that's already there.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

describe.each([
  ['phone', watchOnPhone, report],
  [
    'browser',
    watchInBrowser,
    (isConnected: boolean) => {
      // Set before the event, because the watcher's handler reads `onLine` instead of the event's
      // type.
      Object.assign(globalThis.navigator, { onLine: isConnected });
      globalThis.window.dispatchEvent(new Event(isConnected ? 'online' : 'offline'));
    },
  ],
])('on a %s', (_, watchReachability, changeNetwork) => {
  let stop: () => void;
  beforeEach(() => {
    stop = watchReachability('/graphql', (isReachable) => reports.push(isReachable));
  });
  // The last test has already stopped its watcher, so a second call must do no harm.
  afterEach(() => stop());

  test('a start does not wait for a response, but the end of an outage does', async () => {
    changeNetwork(true);
    expect(reports).toEqual([true]);
    await pass(1);
    changeNetwork(false);
    await pass(100);
    network = 'swallows';
    changeNetwork(true);
    await pass(10);
    expect(reports).toEqual([true, false]);
    network = 'delivers';
    // Requests swallowed before still hang, so the new report has to come from a later one.
    await pass(10);
    expect(reports).toEqual([true, false, true]);
  });

  test('what one network has swallowed says nothing about the next', async () => {
    network = 'swallows';
    changeNetwork(true);
    await pass(20);
    expect(reports).toEqual([true, false]);
    network = 'delivers';
    // The other type makes this a new state on a phone, where one equal to the last is dropped.
    // The browser's version ignores it and just dispatches another event.
    changeNetwork(true, 'cellular');
    await pass(0);
    expect(reports).toEqual([true, false, true]);
    // The old network's requests fail only now, and must not undo the new one's success.
    failSwallowed.forEach((fail) => fail());
    await pass(30);
    expect(reports).toHaveLength(3);
  });

  test('a failed request is repeated ten times a second apart, then every five seconds', async () => {
    network = 'fails';
    changeNetwork(true);
    // Ends just before the first retry, due after one second: a single failure isn't reported yet.
    await pass(0.9);
    network = 'delivers';
    await pass(50);
    expect(reports).toEqual([true]);

    // A network that stops working while the system still reports it.
    network = 'fails';
    requestCount = 0;
    // Ten retries take 10 seconds and eleven later ones 55, so the last request comes 65 seconds
    // after the failed check. The next would come at 70, so the check has to fall between 10 and
    // 15 seconds into these 80.
    await pass(80);
    expect(reports).toEqual([true, false]);
    // The check that fails, ten retries, and eleven later ones.
    expect(requestCount).toBe(22);
    network = 'delivers';
    await pass(5);
    expect(reports).toEqual([true, false, true]);
  });

  test('time in the background does not count as a missing response', async () => {
    network = 'swallows';
    changeNetwork(true);
    await pass(5);
    // Moves the clock by an hour without running any timers, as if the app had been suspended.
    jest.setSystemTime(Date.now() + 60 * 60 * 1000);
    network = 'delivers';
    await pass(20);
    expect(reports).toEqual([true]);
  });

  test('nothing goes on after the end', async () => {
    changeNetwork(true);
    await pass(1);
    stop();
    changeNetwork(false);
    // A timer left behind would keep sending requests after the end.
    expect([reports, jest.getTimerCount()]).toEqual([[true], 0]);
  });
});
