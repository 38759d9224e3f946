import { ErrorLink } from '@apollo/client/link/error';
import { from, mergeMap } from 'rxjs';
import { errorList, outcomeOf } from '../errors';
import type { RequestContext } from '../operations';

/**
 * An answer "invalid_token" renews the access token, once for all requests that wait for it, and the request is sent
 * once more, whatever came of the renewal.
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
      if (outcomeOf(error) === 'lost') console.log(`[Network error]: ${error}`);
      return;
    }
    const { token, headers } = operation.getContext() as RequestContext & { headers?: { authorization?: string } };
    // A logout's own token can't be renewed any more. The refresh token that it carries speaks for its session.
    if (token) operation.setContext({ token: '' });
    // Otherwise the token was renewed while this answer was on its way.
    if (token || headers?.authorization !== authorization()) return forward(operation);
    return from(refreshOnce()).pipe(mergeMap(() => forward(operation)));
  });
}
