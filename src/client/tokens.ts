import { cacheAccess } from './cache';
import { REFRESH_TOKEN_QUERY, TOKEN_QUERY } from './local/documents';
import { shopperChanges } from './session';

export interface Tokens {
  token: string | null;
  refreshToken: string | null;
}

export const readTokens = (): Tokens => ({
  token: cacheAccess.readQuery(TOKEN_QUERY)?.token || null,
  refreshToken: cacheAccess.readQuery(REFRESH_TOKEN_QUERY)?.refreshToken || null,
});

/** What isn't given stays. Writing `token` logs the shopper in or out everywhere; `end` tells who has ended the session. */
export function writeTokens({ token, refreshToken }: Partial<Tokens>, end: 'logout' | 'expiry' = 'logout') {
  const wasLoggedIn = Boolean(readTokens().token);
  if (refreshToken !== undefined) cacheAccess.writeQuery(REFRESH_TOKEN_QUERY, { refreshToken });
  if (token === undefined) return;
  cacheAccess.writeQuery(TOKEN_QUERY, { token });
  if (Boolean(token) !== wasLoggedIn) shopperChanges.next(token ? 'login' : end);
}
