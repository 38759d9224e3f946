import { cacheAccess } from './cache';
import { REFRESH_TOKEN_QUERY, TOKEN_QUERY } from './local/documents';

export interface Tokens {
  token: string | null;
  refreshToken: string | null;
}

export const readTokens = (): Tokens => ({
  token: cacheAccess.readQuery(TOKEN_QUERY)?.token || null,
  refreshToken: cacheAccess.readQuery(REFRESH_TOKEN_QUERY)?.refreshToken || null,
});

/** What isn't given stays. Writing `token` logs the shopper in or out everywhere. */
export function writeTokens({ token, refreshToken }: Partial<Tokens>) {
  if (refreshToken !== undefined) cacheAccess.writeQuery(REFRESH_TOKEN_QUERY, { refreshToken });
  if (token !== undefined) cacheAccess.writeQuery(TOKEN_QUERY, { token });
}
