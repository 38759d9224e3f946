import { ApolloLink } from '@apollo/client';
import { BehaviorSubject, distinctUntilChanged, filter, mergeMap, take } from 'rxjs';

const isOpen = new BehaviorSubject(false);

/** Emits whether the back end is reachable: now, and at each change. */
export const reachability = isOpen.pipe(distinctUntilChanged());

/**
 * Holds requests until it's opened for the first time, and whenever the back end is unreachable. Then sends them in the
 * order in which they came.
 */
export const queueLink = Object.assign(
  new ApolloLink((operation, forward) =>
    isOpen.pipe(
      filter(Boolean),
      take(1),
      mergeMap(() => forward(operation)),
    ),
  ),
  { open: () => isOpen.next(true), close: () => isOpen.next(false) },
);
