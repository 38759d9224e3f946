import { useLayoutEffect } from 'react';
import { defer, repeat, switchMap, timer } from 'rxjs';
import { useLatest } from '@/utils/useLatest';
import { reachability } from './links/queueLink';
import type { RequestContext } from './operations';

const FIRST_DELAY = 5000;
const MAX_DELAY = 10 * 60 * 1000;

/**
 * Tries again and again while `isMissing`: after 5 seconds, then after ever longer waits, so that phones don't keep a
 * back end busy that's down. When the network comes back, the waits start over. `attempt` must not reject, and passes
 * the context on to its request.
 */
export function useRetry(isMissing: boolean, attempt: (context: RequestContext) => Promise<unknown>) {
  const latest = useLatest(attempt);
  // A layout effect, because a covered screen pauses only those, and runs only those again when it shows.
  useLayoutEffect(() => {
    if (!isMissing) return;
    const delay = (count: number) => timer(Math.min(2 ** count * FIRST_DELAY, MAX_DELAY));
    const attempts = defer(() => latest.current({ isLateRetry: true })).pipe(repeat({ delay }));
    const subscription = reachability
      .pipe(switchMap(() => timer(FIRST_DELAY).pipe(switchMap(() => attempts))))
      .subscribe();
    return () => subscription.unsubscribe();
  }, [isMissing, latest]);
}
