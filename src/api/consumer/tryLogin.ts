import type { ApolloClient } from '@apollo/client';
import { LOGIN_MUTATION } from '@/api/consumer/Login';
import { LOGOUT_MUTATION } from '@/api/consumer/Logout';
import { outcomeOf, type RequestContext } from '@/client/operations';

/**
 * Checks a password by logging in. Resolves with the new session, or with undefined if the login fails; rejects if its
 * response is lost.
 */
export async function tryLogin(client: ApolloClient, username: string, password: string) {
  try {
    const { data } = await client.mutate({
      mutation: LOGIN_MUTATION,
      variables: { username, password },
      fetchPolicy: 'no-cache',
    });
    return data?.login ?? undefined;
  } catch (error) {
    if (outcomeOf(error) === 'lost') throw error;
    return undefined;
  }
}

/** The back end's response once a password has been set. */
export const passwordSet = { __typename: 'MessageResponse', message: 'success' } as const;

/** Whether the back end accepts this password. The session that the check opens is closed at once. */
export async function acceptsPassword(client: ApolloClient, username: string, password: string) {
  const session = await tryLogin(client, username, password);
  if (session?.refreshToken?.token) {
    const logout = client.mutate({
      mutation: LOGOUT_MUTATION,
      variables: { refreshToken: session.refreshToken.token },
      context: { token: session.accessToken },
      fetchPolicy: 'no-cache',
    });
    logout.catch(() => {});
  }
  return session !== undefined;
}

/**
 * Returns the `recovery` of a mutation that sets a password: a login tells whether it was set. If so, `response` stands
 * in for the lost one.
 */
export const checkByLogin =
  <Data>(response: Data) =>
  ({ password }: { password: string }, client: ApolloClient, { username = '' }: RequestContext) =>
  async () =>
    (await acceptsPassword(client, username, password)) ? response : undefined;
