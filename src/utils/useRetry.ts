import { useLayoutEffect } from 'react';
import { useLatest } from './useLatest';

const FIRST_DELAY = 5000;
const MAX_DELAY = 10 * 60 * 1000;

/**
 * Tries again and again while `isMissing`: after 5 seconds, then after ever longer waits, so that phones don't keep a
 * back end busy that's down. `attempt` must not reject.
 */
export function useRetry(isMissing: boolean, attempt: () => Promise<unknown>) {
  const latest = useLatest(attempt);
  // A layout effect, because a covered screen pauses only those, and runs only those again when it shows.
  useLayoutEffect(() => {
    if (!isMissing) return;
    let delay = FIRST_DELAY;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const schedule = () => {
      timer = setTimeout(async () => {
        await latest.current();
        delay = Math.min(2 * delay, MAX_DELAY);
        if (timer) schedule();
      }, delay);
    };
    schedule();
    return () => {
      clearTimeout(timer);
      timer = undefined;
    };
  }, [isMissing, latest]);
}
