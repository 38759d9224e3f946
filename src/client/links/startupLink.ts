import { ApolloLink } from '@apollo/client';
import { defer, finalize, Observable } from 'rxjs';
import type { RequestContext } from '../operations';

/**
 * Start-up is over after this many ms without a request in flight. Any sooner, a response may still lead to another
 * request.
 */
const QUIET_TIME = 300;
/** On a poor network, it's over after this many ms anyway. */
const MAX_DURATION = 5000;

let phase: 'on' | 'ending' | 'over' = 'on';
let inFlight = 0;
let deferred: (() => void)[] = [];
/** The functions that release held requests, with the names of their operations. */
const held = new Map<() => void, string | undefined>();
let endTimer: ReturnType<typeof setTimeout> | undefined;
let maxTimer: ReturnType<typeof setTimeout> | undefined;

/** Start-up begins again with each run of the app. Until it's over, network and CPU belong to the first screen. */
export function resetStartup() {
  clearTimeout(endTimer);
  clearTimeout(maxTimer);
  held.clear();
  [phase, inFlight, deferred, maxTimer] = ['on', 0, [], undefined];
}

export const isStartupOver = () => phase === 'over';

/** Runs one deferred function at a time: all at once, they would block a shopper who has started to scroll. */
function end() {
  clearTimeout(endTimer);
  clearTimeout(maxTimer);
  const work = deferred.shift();
  phase = work ? 'ending' : 'over';
  if (!work) return held.clear();
  endTimer = setTimeout(end);
  work();
}

function scheduleEnd() {
  if (phase !== 'on') return;
  clearTimeout(endTimer);
  if (inFlight <= 0) endTimer = setTimeout(end, QUIET_TIME);
  maxTimer ??= setTimeout(end, MAX_DURATION);
}

/** Defers work that nobody is waiting for, in its order, until start-up is over. After that, it runs at once. */
export function afterStartup(work: () => void) {
  if (isStartupOver()) return work();
  deferred.push(work);
  scheduleEnd();
}

/**
 * Releases a held query that is needed now. Apollo shares one request between identical queries, so a held one would
 * hold the urgent one too.
 */
export function releaseQuery(queryName: string | undefined) {
  held.forEach((name, go) => name === queryName && go());
}

function count(requests: 1 | -1) {
  inFlight += requests;
  scheduleEnd();
}

/** Holds requests that can wait (`canWait`) until start-up is over, which it learns from the other requests. */
export const startupLink = new ApolloLink((operation, forward) => {
  if (isStartupOver()) return forward(operation);
  if ((operation.getContext() as RequestContext).canWait) {
    return new Observable((observer) => {
      let isGone = false;
      const go = () => {
        if (!isGone && !observer.closed) forward(operation).subscribe(observer);
        isGone = true;
      };
      held.set(go, operation.operationName);
      afterStartup(go);
    });
  }
  return defer(() => {
    count(1);
    return forward(operation).pipe(finalize(() => count(-1)));
  });
});
