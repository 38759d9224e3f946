import { act, waitFor } from '@testing-library/react-native';
import { writeTokens } from '@/client/tokens';
import { currentRoute, press } from './app';
import { type } from './interactions';

/** Ends the session, as if the back end had refused to renew it, or by the shopper's own logout. */
export const endSession = (end: 'expiry' | 'logout' = 'expiry') =>
  act(async () => writeTokens({ token: null, refreshToken: null }, end));

/** Logs in on the login screen that has opened, and waits until it has closed. */
export async function logInOnScreen(username: string) {
  await waitFor(() => expect(currentRoute()?.name).toBe('auth'));
  await type('loginInputUsernameForm', username);
  await press('Avançar para a senha');
  await type('loginInputPasswordForm', 'sandbox123');
  await press('Entrar na conta');
  await waitFor(() => expect(currentRoute()?.name).not.toBe('auth'));
}
