import { ServerError } from '@apollo/client/errors';
import { RetryLink } from '@apollo/client/link/retry';
import { outcomeOf } from '../errors';

/**
 * A request whose response was lost may have been carried out. So only queries and idempotent mutations are retried,
 * never those that create, toggle or send something. A GraphQL error is a response, so it isn't retried either.
 */
export const retryLink = () =>
  new RetryLink({
    // The n-th delay is random, up to 300 ms · 2ⁿ and never above 5 seconds.
    delay: { initial: 300, max: 5000, jitter: true },
    attempts: (count, operation, error) => {
      const { idempotent, isLateRetry } = operation.getContext();
      return (
        outcomeOf(error) === 'lost' &&
        // A request that times out is only retried once, so that the shopper soon learns that it failed.
        count < (error.name === 'TimeoutError' ? 2 : 5) &&
        // After an HTTP error `useRetry` waits longer each time: repeats at once would keep a struggling back end down.
        !(isLateRetry && ServerError.is(error)) &&
        (operation.operationType === 'query' || idempotent === true)
      );
    },
  });
