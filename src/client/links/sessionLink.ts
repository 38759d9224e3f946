import { ApolloLink } from '@apollo/client';
import { catchError, defer, filter, finalize, map, mergeMap, of, takeUntil, throwError, type Observable } from 'rxjs';
import type { RequestContext } from '../operations';
import { isPersonal } from '../personalData';
import { abandoned, sessionEnded, shopperChanges } from '../session';

/** Fails at the end of the session. */
const ended = shopperChanges.pipe(
  filter((change) => change !== 'login'),
  map((change) => {
    throw change === 'expiry' ? sessionEnded() : abandoned();
  }),
);

const isShown = ({ client, operationName }: ApolloLink.Operation) =>
  [...client.getObservableQueries('active')].some(({ queryName }) => queryName === operationName);

/** An answer for a former shopper is dropped; where a screen still shows the query, it's asked for whoever is there. */
function forCurrentShopper(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
  return defer((): Observable<ApolloLink.Result> => {
    let isStale = false;
    const watch = shopperChanges.subscribe(() => (isStale = true));
    const instead = () => (isShown(operation) ? forCurrentShopper(operation, forward) : throwError(abandoned));
    return forward(operation).pipe(
      map((answer) => of(answer)),
      catchError((error) => of(throwError(() => error))),
      mergeMap((outcome) => (isStale ? instead() : outcome)),
      finalize(() => watch.unsubscribe()),
    );
  });
}

/** Keeps what one shopper asked and was told from the next. */
export const sessionLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === 'query') {
    return isPersonal(operation.query) ? forCurrentShopper(operation, forward) : forward(operation);
  }
  // A logout brings its own token, and outlives the session that it ends.
  if ((operation.getContext() as RequestContext).token) return forward(operation);
  return forward(operation).pipe(takeUntil(ended));
});
