import { ApolloLink } from '@apollo/client';
import { defer, finalize, Observable } from 'rxjs';
import type { RequestContext } from '../operations';

/** A pause of so many milliseconds ends the rush. After a shorter one, an answer may still lead to another request. */
const LULL = 300;
/** On a poor network the rush would not end by itself. */
const LONGEST = 5000;

let phase: 'on' | 'ending' | 'over' = 'on';
let underWay = 0;
let waiting: (() => void)[] = [];
/** How to let each held request go, with the name of its operation. */
const held = new Map<() => void, string | undefined>();
let lull: ReturnType<typeof setTimeout> | undefined;
let limit: ReturnType<typeof setTimeout> | undefined;

/** A run of the app begins with a rush, in which network and processor belong to the first screen. */
export function resetRush() {
  clearTimeout(lull);
  clearTimeout(limit);
  held.clear();
  [phase, underWay, waiting, limit] = ['on', 0, [], undefined];
}

export const isRushOver = () => phase === 'over';

/** One piece of work at a time: all at once they would hold up a shopper who has begun to scroll. */
function end() {
  clearTimeout(lull);
  clearTimeout(limit);
  const work = waiting.shift();
  phase = work ? 'ending' : 'over';
  if (!work) return held.clear();
  lull = setTimeout(end);
  work();
}

function look() {
  if (phase !== 'on') return;
  clearTimeout(lull);
  if (underWay <= 0) lull = setTimeout(end, LULL);
  limit ??= setTimeout(end, LONGEST);
}

/** For work that nobody waits for. It keeps its order, and once the rush is over it's done at once. */
export function afterRush(work: () => void) {
  if (isRushOver()) return work();
  waiting.push(work);
  look();
}

/** Somebody waits for this query now. Apollo lets equal queries share a request, so that a held one would hold them too. */
export function hurry(queryName: string | undefined) {
  held.forEach((name, go) => name === queryName && go());
}

function count(requests: 1 | -1) {
  underWay += requests;
  look();
}

/** Holds the requests that can wait until the rush is over, and learns from the others when that is. */
export const rushLink = new ApolloLink((operation, forward) => {
  if (isRushOver()) return forward(operation);
  if ((operation.getContext() as RequestContext).canWait) {
    return new Observable((observer) => {
      let isGone = false;
      const go = () => {
        if (!isGone && !observer.closed) forward(operation).subscribe(observer);
        isGone = true;
      };
      held.set(go, operation.operationName);
      afterRush(go);
    });
  }
  return defer(() => {
    count(1);
    return forward(operation).pipe(finalize(() => count(-1)));
  });
});
