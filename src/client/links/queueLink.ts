import { ApolloLink } from '@apollo/client';
import { BehaviorSubject, filter, mergeMap, take } from 'rxjs';

const isOpen = new BehaviorSubject(false);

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
