import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { errorList } from './errors';
import { appHeadersLink } from './links/headersLink';
import { retryLink } from './links/retryLink';
import { limitedLink } from './links/timeLimitLink';
import type { Operation } from './operations';
import { readTokens, writeTokens } from './tokens';

export type RefreshOperation = Operation<
  { refreshAccessToken: { accessToken: string | null; refreshToken: { token: string | null } | null } | null },
  { refreshToken: string }
>;

/**
 * Renews the access token with a client of its own, which neither queues nor refreshes. Every other request may be
 * waiting for it: so it times out if it hangs, and is retried if its response is lost.
 */
export function refreshTokens(mutation: RefreshOperation, transport: ApolloLink) {
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([retryLink(), limitedLink, appHeadersLink, transport]),
    devtools: { enabled: false },
  });

  return async () => {
    const sent = readTokens();
    const refreshToken = sent.refreshToken ?? sent.token;
    if (!refreshToken) throw new Error('invalid.refresh.token');
    // Doesn't overwrite a logout or another login that happened meanwhile.
    const isStillHeld = () => (readTokens().refreshToken ?? readTokens().token) === refreshToken;

    try {
      const { data } = await client.mutate({
        mutation,
        variables: { refreshToken },
        context: { idempotent: true },
        fetchPolicy: 'no-cache',
      });
      const renewed = data?.refreshAccessToken;
      if (!renewed?.accessToken) throw new Error('The response has no access token');
      if (isStillHeld()) {
        writeTokens({ token: renewed.accessToken, refreshToken: renewed.refreshToken?.token ?? undefined });
      }
    } catch (error) {
      const [first] = errorList(error);
      if (first?.extensions?.exception?.name === 'InvalidRefreshTokenError' && isStillHeld()) {
        writeTokens({ token: null, refreshToken: null }, 'expiry');
      }
      throw error;
    }
  };
}
