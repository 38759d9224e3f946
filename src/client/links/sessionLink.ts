import { ApolloLink } from '@apollo/client';
import { catchError, defer, filter, finalize, map, mergeMap, of, takeUntil, throwError, type Observable } from 'rxjs';
import type { RequestContext } from '../operations';
import { isPersonal } from '../personalData';
import { createAbortError, createSessionEndedError, sessionEvents } from '../session';

/** Emits an error when the session ends. */
const sessionEndError = sessionEvents.pipe(
  filter((event) => event !== 'login'),
  map((event) => {
    throw event === 'expiry' ? createSessionEndedError() : createAbortError();
  }),
);

const isActiveQuery = ({ client, operationName }: ApolloLink.Operation) =>
  [...client.getObservableQueries('active')].some(({ queryName }) => queryName === operationName);

/**
 * Drops a response meant for a previous shopper. If a screen still shows the query, it's fetched again for the current
 * one.
 */
function forCurrentShopper(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
  return defer((): Observable<ApolloLink.Result> => {
    let isStale = false;
    const subscription = sessionEvents.subscribe(() => (isStale = true));
    const replacement = () =>
      isActiveQuery(operation) ? forCurrentShopper(operation, forward) : throwError(createAbortError);
    return forward(operation).pipe(
      // Response or error, the outcome becomes an observable, so that a stale one can be replaced by another request.
      map((response) => of(response)),
      catchError((error) => of(throwError(() => error))),
      mergeMap((outcome) => (isStale ? replacement() : outcome)),
      finalize(() => subscription.unsubscribe()),
    );
  });
}

/** Keeps one shopper's requests and responses from the next. */
export const sessionLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === 'query') {
    return isPersonal(operation.query) ? forCurrentShopper(operation, forward) : forward(operation);
  }
  // A logout carries its own token, and outlives the session that it ends.
  if ((operation.getContext() as RequestContext).token) return forward(operation);
  return forward(operation).pipe(takeUntil(sessionEndError));
});
