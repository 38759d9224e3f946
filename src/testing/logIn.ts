import { addTypenameToDocument, print } from '@apollo/client/utilities';
import { LOGIN_MUTATION } from '@/api';
import type { LoginMutation } from '@/api/types.generated';
import type { Consumer } from '@/state/consumer/ConsumerContext';
import { storage } from '@/platform/storage';
import { secrets } from '@/platform/secrets';
import { sandbox } from './sandbox';

/** What a login of one of the sandbox's people answers. */
export async function askLogin(username = 'ana@example.com') {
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

/** The next start of the app finds this person logged in. */
export async function leaveLoggedIn(username?: string) {
  const [token, refreshToken] = await askLogin(username);
  if (storage.get('localState') === null) storage.set('localState', '{}');
  secrets.set('token', token);
  secrets.set('refreshToken', refreshToken);
}
