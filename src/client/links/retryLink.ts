import { RetryLink } from '@apollo/client/link/retry';

/**
 * A request whose answer got lost may have been carried out. So only queries, and mutations that set a value, are sent
 * again; never those that create, toggle or send something.
 */
export const retryLink = () =>
  new RetryLink({
    // The n-th wait lasts from 0 to 300 ms · 2ⁿ, or to 5 seconds.
    delay: { initial: 300, max: 5000, jitter: true },
    attempts: (count, operation, error) =>
      // After two time limits the request fails, so that the shopper is told.
      count < (error.name === 'TimeoutError' ? 2 : 5) &&
      (operation.operationType === 'query' || operation.getContext().repeatable === true),
  });
