import type { ApolloClient } from '@apollo/client';
import { LOGIN_MUTATION } from '@/api/consumer/Login';
import { LOGOUT_MUTATION } from '@/api/consumer/Logout';
import { outcomeOf, type RequestContext } from '@/client/operations';

/** Finds out whether the back end knows this password: the session that it opens, or undefined. */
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

/** What the back end answers to a new password. */
export const passwordSet = { __typename: 'MessageResponse', message: 'success' } as const;

/** Whether the back end knows this password. The session that opens by asking is closed at once. */
export async function isPassword(client: ApolloClient, username: string, password: string) {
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

/** How to find out after a lost answer whether a password was set. If it was, `answer` takes the lost one's place. */
export const tracePassword =
  <Answer>(answer: Answer) =>
  ({ password }: { password: string }, client: ApolloClient, { username = '' }: RequestContext) =>
  async () =>
    (await isPassword(client, username, password)) ? answer : undefined;
