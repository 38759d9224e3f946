import { ApolloLink } from '@apollo/client';
import { defer, finalize, Observable } from 'rxjs';
import type { RequestContext } from '../operations';

/** Start-up is over after this many ms without a request in flight: a response may still lead to another request. */
const QUIET_TIME = 300;
/** On a slow network, start-up is over after this many ms anyway. */
const MAX_DURATION = 5000;

let phase: 'on' | 'ending' | 'over' = 'on';
let inFlight = 0;
let deferred: (() => void)[] = [];
/** The functions that release held requests, with the names of their operations. */
const heldRequests = new Map<() => void, string | undefined>();
let endTimer: ReturnType<typeof setTimeout> | undefined;
let maxTimer: ReturnType<typeof setTimeout> | undefined;

/** Begins start-up again, for the next run of the app. Until it's over, network and CPU belong to the first screen. */
export function resetStartup() {
  clearTimeout(endTimer);
  clearTimeout(maxTimer);
  heldRequests.clear();
  [phase, inFlight, deferred, maxTimer] = ['on', 0, [], undefined];
}

export const isStartupOver = () => phase === 'over';

/** Runs one deferred function at a time: all at once, they would block a shopper who has started to scroll. */
function end() {
  clearTimeout(endTimer);
  clearTimeout(maxTimer);
  const task = deferred.shift();
  phase = task ? 'ending' : 'over';
  if (!task) return heldRequests.clear();
  endTimer = setTimeout(end);
  task();
}

function scheduleEnd() {
  if (phase !== 'on') return;
  clearTimeout(endTimer);
  if (inFlight <= 0) endTimer = setTimeout(end, QUIET_TIME);
  maxTimer ??= setTimeout(end, MAX_DURATION);
}

/** Defers work that nobody is waiting for until start-up is over, keeping its order. After that, it runs at once. */
export function afterStartup(task: () => void) {
  if (isStartupOver()) return task();
  deferred.push(task);
  scheduleEnd();
}

/**
 * Releases a held query that is needed now. Apollo shares one request between identical queries, so a held one would
 * hold the urgent one too.
 */
export function releaseQuery(queryName: string | undefined) {
  heldRequests.forEach((name, release) => name === queryName && release());
}

function changeInFlight(by: 1 | -1) {
  inFlight += by;
  scheduleEnd();
}

/** Holds requests that can wait (`canWait`) until start-up is over, which it learns from the other requests. */
export const startupLink = new ApolloLink((operation, forward) => {
  if (isStartupOver()) return forward(operation);
  if ((operation.getContext() as RequestContext).canWait) {
    return new Observable((observer) => {
      let isReleased = false;
      const release = () => {
        if (!isReleased && !observer.closed) forward(operation).subscribe(observer);
        isReleased = true;
      };
      heldRequests.set(release, operation.operationName);
      afterStartup(release);
    });
  }
  return defer(() => {
    changeInFlight(1);
    return forward(operation).pipe(finalize(() => changeInFlight(-1)));
  });
});
