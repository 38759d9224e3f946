import type { WatchNetwork, WatchReachability } from './types';

/** Without it, a request that the network has swallowed would take minutes to fail. */
const TIME_LIMIT = 15_000;
/** At first, the phone's radio may just be waking up. Later, the back end may be refusing connections. */
const retryDelay = (failures: number) => (failures <= 10 ? 1000 : 5000);
/** While the back end responds. A network can stop working without the system noticing. */
const CHECK_INTERVAL = 60_000;
const MAX_TIMER_DELAY = 1000;

/**
 * Creates `watchReachability` for a system that only knows whether it has a network. Probes find out the rest: small
 * requests to the back end, one at a time.
 */
export const createWatchReachability =
  (watchNetwork: WatchNetwork): WatchReachability =>
  (url, onChange) => {
    let isReachable: boolean | null = null;
    let failures = 0;
    let request = new AbortController();
    let timer: ReturnType<typeof setTimeout>;

    function report(newValue: boolean) {
      if (newValue !== isReachable) onChange((isReachable = newValue));
    }
    function cancel() {
      clearTimeout(timer);
      request.abort();
    }
    function schedule(next: () => void, delay: number) {
      const dueTime = Date.now() + delay;
      clearTimeout(timer);
      // Timers stop while the app is in the background. One that fires late says nothing about the network.
      timer = setTimeout(() => (Date.now() > dueTime + MAX_TIMER_DELAY ? start() : next()), delay);
    }
    function start() {
      failures = 0;
      void send();
    }
    async function send() {
      cancel();
      const { signal } = (request = new AbortController());
      schedule(() => {
        failures++;
        report(false);
        void send();
      }, TIME_LIMIT);
      // Any response counts, whatever its status.
      const hasResponded = await fetch(url, { mode: 'no-cors', cache: 'no-store', signal }).then(
        () => true,
        () => false,
      );
      if (!signal.aborted) finish(hasResponded);
    }
    function finish(hasResponded: boolean) {
      // A request that fails at once gets a second chance before it counts.
      if (hasResponded || failures > 0) report(hasResponded);
      failures = hasResponded ? 0 : failures + 1;
      schedule(send, hasResponded ? CHECK_INTERVAL : retryDelay(failures));
    }

    const stopWatching = watchNetwork((isConnected) => {
      // What the last network has swallowed says nothing about this one.
      cancel();
      if (isConnected === false) return report(false);
      // Start-up doesn't wait for a response. After an outage, a network only counts once there has been one.
      if (isConnected && isReachable === null) report(true);
      start();
    });
    return () => {
      stopWatching();
      cancel();
    };
  };
