import { readTokens } from '@/client/tokens';
import { useNavigator } from '@/hooks/useNavigator';
import { useLoginPrompt } from './useLoginPrompt';

/**
 * Returns a function that runs the action if the shopper is logged in. A guest is sent to the login instead: at once,
 * or after a prompt if `withWarning`.
 */
export function useLoggedinAction<Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Result,
  withWarning = false,
): (...args: Arguments) => Result | void {
  const { navigate } = useNavigator();
  const showLoginPrompt = useLoginPrompt();

  return (...args) => {
    // Read on press: to watch the token, every card of a list would need a query.
    if (readTokens().token) return action(...args);
    if (withWarning) showLoginPrompt();
    else navigate('auth', { redirecting: true });
  };
}
