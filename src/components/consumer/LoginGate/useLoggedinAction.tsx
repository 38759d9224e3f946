import { readTokens } from '@/client/tokens';
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { useNavigator } from '@/hooks/useNavigator';
import { LoginQuestion } from './LoginQuestion';

/** The action while logged in. Else, in its place, the way to the login: at once, or after a question. */
export function useLoggedinAction<Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Result,
  withWarning = false,
): (...args: Arguments) => Result | void {
  const { navigate } = useNavigator();
  const { showBottomSheet, handleCloseBottomSheet } = useSheetService();
  const login = () => navigate('auth', { redirecting: true });

  return (...args) => {
    // Read when it counts: watched, it would cost every card of a list a query.
    if (readTokens().token) return action(...args);
    if (!withWarning) return login();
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
  };
}
