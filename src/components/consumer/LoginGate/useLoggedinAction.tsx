import { readTokens } from '@/client/tokens';
import { useNavigator } from '@/hooks/useNavigator';
import { useLoginQuestion } from './useLoginQuestion';

/** The action while logged in. Else, in its place, the way to the login: at once, or after a question. */
export function useLoggedinAction<Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Result,
  withWarning = false,
): (...args: Arguments) => Result | void {
  const { navigate } = useNavigator();
  const askForLogin = useLoginQuestion();

  return (...args) => {
    // Read at the press: to watch it would cost every card of a list a query.
    if (readTokens().token) return action(...args);
    if (withWarning) askForLogin();
    else navigate('auth', { redirecting: true });
  };
}
