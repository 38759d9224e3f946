import { ApolloLink } from '@apollo/client';
import { throwError } from 'rxjs';
import type { RequestContext } from '../operations';
import { createAbortError } from '../session';

/** Drops a request that nobody wants any more, at the last moment: it may have waited for the network or a new token. */
export const canSendLink = new ApolloLink((operation, forward) => {
  const { canSend } = operation.getContext() as RequestContext;
  return !canSend || canSend() ? forward(operation) : throwError(createAbortError);
});
