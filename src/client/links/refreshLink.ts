import { ErrorLink } from '@apollo/client/link/error';
import { from, mergeMap } from 'rxjs';
import { errorList, isUnanswered } from '../errors';
import type { RequestContext } from '../operations';

/**
 * On "invalid_token", renews the access token, once for all requests that wait for it, and sends the request once more,
 * whether or not the renewal worked.
 */
export function refreshLink(refresh: () => Promise<void>, authorization: () => string) {
  let running: Promise<void> | undefined;
  const refreshOnce = () => {
    running ??= refresh()
      .catch((error) => console.log(`** On Error Refresh ** ${error}`))
      .finally(() => {
        running = undefined;
      });
    return running;
  };

  return new ErrorLink(({ error, operation, forward }) => {
    if (!errorList(error).some(({ extensions }) => extensions?.code === 'invalid_token')) {
      if (isUnanswered(error)) console.log(`[Network error]: ${error}`);
      return;
    }
    const { token, headers } = operation.getContext() as RequestContext & { headers?: { authorization?: string } };
    // A logout's own token can't be renewed any more. The refresh token that it carries identifies its session.
    if (token) operation.setContext({ token: '' });
    // A different token now means that it was renewed while this request was in flight.
    if (token || headers?.authorization !== authorization()) return forward(operation);
    return from(refreshOnce()).pipe(mergeMap(() => forward(operation)));
  });
}
