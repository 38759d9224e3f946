import { ApolloLink } from '@apollo/client';
import { defer, map } from 'rxjs';

let moment = 0;

/** A counter that rises with each request and each change: it tells which of two came first. */
export const now = () => ++moment;

/** Notes on each answer of a query when its request left: what happened later, it can't know. */
export const ageLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'query') return forward(operation);
  return defer(() => {
    const askedAt = now();
    return forward(operation).pipe(
      map((answer) => ({ ...answer, extensions: { ...answer.extensions, askedAt } }) as ApolloLink.Result),
    );
  });
});
