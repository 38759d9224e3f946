import { ApolloLink } from '@apollo/client';
import { defer, map } from 'rxjs';

let clock = 0;

/** Advances a logical clock: it counts requests and cache writes, and so tells which of two came first. */
export const logicalTime = () => ++clock;

/** Stamps each query's response with the logical time of its request: it can't know about anything later. */
export const requestOrderLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'query') return forward(operation);
  return defer(() => {
    const requestedAt = logicalTime();
    return forward(operation).pipe(
      map((response) => ({ ...response, extensions: { ...response.extensions, requestedAt } }) as ApolloLink.Result),
    );
  });
});
