import { RetryLink } from '@apollo/client/link/retry';

/**
 * A lost answer may hide a done deed: only what asks or sets a value is sent again, never what creates, toggles or
 * sends.
 */
export const retryLink = () =>
  new RetryLink({
    // The n-th wait lasts from 0 to 300 ms · 2ⁿ, or to 5 seconds.
    delay: { initial: 300, max: 5000, jitter: true },
    attempts: (count, operation, error) =>
      // Who has waited out the time limit twice is told.
      count < (error.name === 'TimeoutError' ? 2 : 5) &&
      (operation.operationType === 'query' || operation.getContext().repeatable === true),
  });
