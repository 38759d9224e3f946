import { cacheAccess } from './cache';
import { REFRESH_TOKEN_QUERY, TOKEN_QUERY } from './local/documents';
import { sessionEvents } from './session';

export interface Tokens {
  token: string | null;
  refreshToken: string | null;
}

export const readTokens = (): Tokens => ({
  token: cacheAccess.readQuery(TOKEN_QUERY)?.token || null,
  refreshToken: cacheAccess.readQuery(REFRESH_TOKEN_QUERY)?.refreshToken || null,
});

/**
 * Omitted tokens stay as they are. Writing `token` logs the shopper in or out everywhere; `end` says who ended the
 * session.
 */
export function writeTokens({ token, refreshToken }: Partial<Tokens>, end: 'logout' | 'expiry' = 'logout') {
  const wasLoggedIn = Boolean(readTokens().token);
  if (refreshToken !== undefined) cacheAccess.writeQuery(REFRESH_TOKEN_QUERY, { refreshToken });
  if (token === undefined) return;
  cacheAccess.writeQuery(TOKEN_QUERY, { token });
  if (Boolean(token) !== wasLoggedIn) sessionEvents.next(token ? 'login' : end);
}
