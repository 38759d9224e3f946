import { ApolloLink } from '@apollo/client';
import { defer, finalize, from, mergeMap } from 'rxjs';
import type { RequestContext } from '../operations';

/**
 * Sends requests with the same `debounceKey` or `serialKey` one after another, so that an old value never overwrites a
 * newer one.
 */
export function serialLink() {
  const lastRequests = new Map<string, Promise<unknown>>();

  return new ApolloLink((operation, forward) => {
    const { debounceKey, serialKey } = operation.getContext() as RequestContext;
    const key = debounceKey ?? serialKey;
    if (!key) return forward(operation);

    return defer(() => {
      const previous = lastRequests.get(key);
      let end = () => {};
      const thisRequest = Promise.all([previous, new Promise<void>((resolve) => (end = resolve))]);
      lastRequests.set(key, thisRequest);
      return from(Promise.resolve(previous)).pipe(
        mergeMap(() => forward(operation)),
        finalize(() => {
          end();
          if (lastRequests.get(key) === thisRequest) lastRequests.delete(key);
        }),
      );
    });
  });
}
