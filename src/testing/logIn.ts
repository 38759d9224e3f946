import { LOGIN_MUTATION } from '@/api';
import type { Consumer } from '@/state/consumer/ConsumerContext';
import { secrets } from '@/platform/secrets';
import { startApp } from './sandbox';

/** What a login of one of the sandbox's people answers. */
export async function askLogin(username = 'ana@example.com') {
  const { data } = await startApp().mutate({
    mutation: LOGIN_MUTATION,
    variables: { username, password: 'sandbox123' },
    fetchPolicy: 'no-cache',
  });
  const { accessToken, refreshToken, consumer } = data!.login!;
  return [accessToken!, refreshToken!.token!, consumer as Consumer] as const;
}

/** The next start of the app finds this person logged in. */
export async function leaveLoggedIn(username?: string) {
  const [token, refreshToken] = await askLogin(username);
  secrets.set('token', token);
  secrets.set('refreshToken', refreshToken);
}
