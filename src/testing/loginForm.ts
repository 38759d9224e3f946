import { act, waitFor } from '@testing-library/react-native';
import { writeTokens } from '@/client/tokens';
import { press, shownRoute } from './app';
import { type } from './places';

/** The back end has refused to renew the session, unless she logs out herself. */
export const endSession = (end: 'expiry' | 'logout' = 'expiry') =>
  act(async () => writeTokens({ token: null, refreshToken: null }, end));

/** Logs in by the login that has opened, and goes back with it. */
export async function logInHere(username: string) {
  await waitFor(() => expect(shownRoute()?.name).toBe('auth'));
  await type('loginInputUsernameForm', username);
  await press('Avançar para a senha');
  await type('loginInputPasswordForm', 'sandbox123');
  await press('Entrar na conta');
  await waitFor(() => expect(shownRoute()?.name).not.toBe('auth'));
}
