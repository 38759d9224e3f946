import { ApolloLink } from '@apollo/client';
import { defer, finalize, Observable } from 'rxjs';
import type { RequestContext } from '../operations';

/** So long without a request the first screen has all that it wants: an answer may lead to the next question. */
const LULL = 300;
/** On a poor network the rush would not end by itself. */
const LONGEST = 5000;

let isOver = false;
let underWay = 0;
let waiting: (() => void)[] = [];
let lull: ReturnType<typeof setTimeout> | undefined;
let limit: ReturnType<typeof setTimeout> | undefined;

/** A run of the app begins with a rush, in which network and processor belong to the first screen. */
export function resetRush() {
  clearTimeout(lull);
  clearTimeout(limit);
  [isOver, underWay, waiting, limit] = [false, 0, [], undefined];
}

function end() {
  const due = waiting;
  resetRush();
  isOver = true;
  due.forEach((work) => work());
}

function look() {
  if (isOver) return;
  clearTimeout(lull);
  if (underWay <= 0) lull = setTimeout(end, LULL);
  limit ??= setTimeout(end, LONGEST);
}

/** For work that nobody waits for. It keeps its order, and once the rush is over it's done at once. */
export function afterRush(work: () => void) {
  if (isOver) return work();
  waiting.push(work);
  look();
}

function count(requests: 1 | -1) {
  underWay += requests;
  look();
}

/** Holds the requests that can wait until the rush is over, and learns from the others when that is. */
export const rushLink = new ApolloLink((operation, forward) => {
  if (isOver) return forward(operation);
  if ((operation.getContext() as RequestContext).canWait) {
    return new Observable((observer) =>
      afterRush(() => void (observer.closed || forward(operation).subscribe(observer))),
    );
  }
  return defer(() => {
    count(1);
    return forward(operation).pipe(finalize(() => count(-1)));
  });
});
