import { ApolloLink } from '@apollo/client';
import { BehaviorSubject, filter, mergeMap, take } from 'rxjs';

const isOpen = new BehaviorSubject(false);

/** Closed at first and while the back end can't be reached: requests then wait, and go out in the order in which they came. */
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
