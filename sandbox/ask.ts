/*
 * Sends GraphQL operations to the sandbox by calling its `fetch` directly, and returns the parsed
 * body. `signIn` first asks without a token, then builds a second asker around the access token
 * from the login, so that its calls carry the shopper's bearer header.
 */
import { print, type DocumentNode } from 'graphql';

import { password } from './data/people';
import type { Sandbox } from './sandbox';

type Answer = { data: any; errors?: { message: string; extensions: any }[] };

/** Sends one operation as the app does, for tests of the rules. `signIn` gives the same for a shopper. */
export function asker(sandbox: Sandbox, token = '') {
  const ask = async (query: string | DocumentNode, variables: Record<string, unknown> = {}): Promise<Answer> => {
    const response = await sandbox.fetch('/graphql', {
      method: 'POST',
      headers: { 'content-type': 'application/json', authorization: token && `Bearer ${token}` },
      body: JSON.stringify({ query: typeof query === 'string' ? query : print(query), variables }),
    });
    // GraphQL errors in a successful response don't throw: they come back in `errors`, for the
    // test to check.
    if (!response.ok) throw new Error(`Status ${response.status}`);
    return response.json();
  };
  return ask;
}

const login = `mutation Login($username: String!, $password: String!) {
  login(username: $username, password: $password) { accessToken refreshToken { token } consumer { id } }
}`;

export async function signIn(sandbox: Sandbox, username: string) {
  const { data } = await asker(sandbox)(login, { username, password });
  return { ask: asker(sandbox, data.login.accessToken), refreshToken: data.login.refreshToken.token as string };
}
