import { addTypenameToDocument, print } from '@apollo/client/utilities';
import { LOGIN_MUTATION } from '@/api';
import type { LoginMutation } from '@/api/types.generated';
import type { Consumer } from '@/state/consumer/ConsumerContext';
import { storage } from '@/platform/storage';
import { secrets } from '@/platform/secrets';
import { sandbox } from './sandbox';

/** Logs one of the sandbox's people in, and returns the arguments for `handleLogin`. */
export async function fetchLogin(username = 'ana@example.com') {
  const body = JSON.stringify({
    query: print(addTypenameToDocument(LOGIN_MUTATION)),
    variables: { username, password: 'sandbox123' },
  });
  const { data } = (await (await sandbox.fetch('/graphql', { method: 'POST', body })).json()) as {
    data: LoginMutation;
  };
  const { accessToken, refreshToken, consumer } = data.login!;
  return [accessToken!, refreshToken!.token!, consumer as Consumer] as const;
}

/** Saves a login, so that the next start of the app finds this person logged in. */
export async function saveLogin(username?: string) {
  const [token, refreshToken] = await fetchLogin(username);
  if (storage.get('localState') === null) storage.set('localState', '{}');
  secrets.set('token', token);
  secrets.set('refreshToken', refreshToken);
}
