/*
 * Chooses at each render between the given action, a direct way to the login and a sheet that asks
 * first. Callers therefore need the function from the latest render, since an older one still
 * follows the earlier login state.
 */
import { TOKEN_QUERY } from '@/client/local/documents';
import { useLocal } from '@/client/local/useLocal';
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { useNavigator } from '@/hooks/useNavigator';
import { LoginQuestion } from './LoginQuestion';

/** The action while logged in. Else, in its place, the way to the login: at once, or after a question. */
export function useLoggedinAction<Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Result,
  withWarning = false,
): (...args: Arguments) => Result | void {
  // The three hooks run before the first return, so that their order stays the same when the login
  // state changes.
  const isLoggedIn = Boolean(useLocal(TOKEN_QUERY)?.token);
  const { navigate } = useNavigator();
  const { showBottomSheet, handleCloseBottomSheet } = useSheetService();
  if (isLoggedIn) return action;

  // Ignores the arguments of the call: `action` isn't run or kept for after the login.
  const login = () => navigate('auth', { redirecting: true });
  if (!withWarning) return login;
  return () =>
    showBottomSheet({
      title: 'component.add_to_cart.login_title',
      content: () => (
        <LoginQuestion
          onCancel={handleCloseBottomSheet}
          onConfirm={() => {
            handleCloseBottomSheet();
            login();
          }}
        />
      ),
    });
}
