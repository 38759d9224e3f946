/*
 * Posts GraphQL operations to the sandbox through its `fetch` and hands back the parsed JSON. The
 * token is fixed when a client is created, so `logIn` uses two: one without a token for the login
 * itself, and one with the access token for what follows.
 */
import { print, type DocumentNode } from 'graphql';

import { password } from './data/people';
import type { Sandbox } from './sandbox';

type ResponseBody = { data: any; errors?: { message: string; extensions: any }[] };

/**
 * Returns a function that sends an operation as the app does, for tests. `logIn` returns one for a logged-in shopper.
 */
export function sandboxClient(sandbox: Sandbox, token = '') {
  const send = async (query: string | DocumentNode, variables: Record<string, unknown> = {}): Promise<ResponseBody> => {
    const response = await sandbox.fetch('/graphql', {
      method: 'POST',
      headers: { 'content-type': 'application/json', authorization: token && `Bearer ${token}` },
      body: JSON.stringify({ query: typeof query === 'string' ? query : print(query), variables }),
    });
    if (!response.ok) throw new Error(`Status ${response.status}`);
    return response.json();
  };
  return send;
}

const login = `mutation Login($username: String!, $password: String!) {
  login(username: $username, password: $password) { accessToken refreshToken { token } consumer { id } }
}`;

export async function logIn(sandbox: Sandbox, username: string) {
  // Only `data` is read here: if the login is refused and `data.login` is missing, reading its
  // token below throws a TypeError.
  const { data } = await sandboxClient(sandbox)(login, { username, password });
  return {
    send: sandboxClient(sandbox, data.login.accessToken),
    refreshToken: data.login.refreshToken.token as string,
  };
}
