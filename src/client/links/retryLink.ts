import { RetryLink } from '@apollo/client/link/retry';
import { outcomeOf } from '../errors';

/**
 * A request whose answer got lost may have been carried out. So only queries, and mutations that set a value, are sent
 * again; never those that create, toggle or send something. An error of the back end's own is an answer.
 */
export const retryLink = () =>
  new RetryLink({
    // The n-th wait lasts from 0 to 300 ms · 2ⁿ, or to 5 seconds.
    delay: { initial: 300, max: 5000, jitter: true },
    attempts: (count, operation, error) =>
      outcomeOf(error) === 'lost' &&
      // After two time limits the request fails, so that the shopper is told.
      count < (error.name === 'TimeoutError' ? 2 : 5) &&
      (operation.operationType === 'query' || operation.getContext().repeatable === true),
  });
