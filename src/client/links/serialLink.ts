import { ApolloLink } from '@apollo/client';
import { defer, finalize, from, mergeMap } from 'rxjs';
import type { RequestContext } from '../operations';

/**
 * Sends requests with the same `debounceKey` or `serialKey` one after another, so that an old value never overwrites a
 * newer one.
 */
export function serialLink() {
  const turns = new Map<string, Promise<unknown>>();

  return new ApolloLink((operation, forward) => {
    const { debounceKey, serialKey } = operation.getContext() as RequestContext;
    const key = debounceKey ?? serialKey;
    if (!key) return forward(operation);

    return defer(() => {
      const previous = turns.get(key);
      let end = () => {};
      const turn = Promise.all([previous, new Promise<void>((resolve) => (end = resolve))]);
      turns.set(key, turn);
      return from(Promise.resolve(previous)).pipe(
        mergeMap(() => forward(operation)),
        finalize(() => {
          end();
          if (turns.get(key) === turn) turns.delete(key);
        }),
      );
    });
  });
}
