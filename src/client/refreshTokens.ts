import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { errorList } from './errors';
import { appHeadersLink } from './links/headersLink';
import { retryLink } from './links/retryLink';
import { timeoutLink } from './links/timeLimitLink';
import type { Operation } from './operations';
import { readTokens, writeTokens } from './tokens';

export type RefreshOperation = Operation<
  { refreshAccessToken: { accessToken: string | null; refreshToken: { token: string | null } | null } | null },
  { refreshToken: string }
>;

/**
 * Returns a function that renews the access token. It has a client of its own, which neither queues nor refreshes. All
 * other requests may be waiting for it, so it times out if it hangs, and is retried if its response is lost.
 */
export function refreshTokens(mutation: RefreshOperation, transport: ApolloLink) {
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([retryLink(), timeoutLink, appHeadersLink, transport]),
    devtools: { enabled: false },
  });

  return async () => {
    const tokens = readTokens();
    const refreshToken = tokens.refreshToken ?? tokens.token;
    if (!refreshToken) throw new Error('invalid.refresh.token');
    // Doesn't overwrite a logout or another login that happened meanwhile.
    const isStillCurrent = () => (readTokens().refreshToken ?? readTokens().token) === refreshToken;

    try {
      const { data } = await client.mutate({
        mutation,
        variables: { refreshToken },
        context: { idempotent: true },
        fetchPolicy: 'no-cache',
      });
      const renewed = data?.refreshAccessToken;
      if (!renewed?.accessToken) throw new Error('The response has no access token');
      if (isStillCurrent()) {
        writeTokens({ token: renewed.accessToken, refreshToken: renewed.refreshToken?.token ?? undefined });
      }
    } catch (error) {
      const [first] = errorList(error);
      if (first?.extensions?.exception?.name === 'InvalidRefreshTokenError' && isStillCurrent()) {
        writeTokens({ token: null, refreshToken: null }, 'expiry');
      }
      throw error;
    }
  };
}
