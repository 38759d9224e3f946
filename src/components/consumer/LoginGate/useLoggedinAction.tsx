import { readTokens } from '@/client/tokens';
import { useNavigator } from '@/hooks/useNavigator';
import { useLoginPrompt } from './useLoginPrompt';

/**
 * Runs the action if the shopper is logged in. If not, it leads to the login: at once, or `withWarning` after a prompt.
 */
export function useLoggedinAction<Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Result,
  withWarning = false,
): (...args: Arguments) => Result | void {
  const { navigate } = useNavigator();
  const showLoginPrompt = useLoginPrompt();

  return (...args) => {
    // Read on press: watching it would cost every card of a list a query.
    if (readTokens().token) return action(...args);
    if (withWarning) showLoginPrompt();
    else navigate('auth', { redirecting: true });
  };
}
