import { ApolloLink } from '@apollo/client';
import { defer, map } from 'rxjs';

let moment = 0;

/** A logical clock, not a time: it counts requests and cache writes, and so tells which of two came first. */
export const logicalTime = () => ++moment;

/** Stamps each query's response with the moment its request left: it can't know about anything later. */
export const requestOrderLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'query') return forward(operation);
  return defer(() => {
    const requestedAt = logicalTime();
    return forward(operation).pipe(
      map((response) => ({ ...response, extensions: { ...response.extensions, requestedAt } }) as ApolloLink.Result),
    );
  });
});
