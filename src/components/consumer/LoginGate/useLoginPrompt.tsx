import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { useNavigator } from '@/hooks/useNavigator';
import { LoginPrompt } from './LoginPrompt';

/** Returns a function that tells the shopper that a login is needed, and offers to open it. */
export function useLoginPrompt() {
  const { navigate } = useNavigator();
  const { showBottomSheet, handleCloseBottomSheet } = useSheetService();

  return () =>
    showBottomSheet({
      title: 'component.add_to_cart.login_title',
      enableDynamicSizing: true,
      scrollable: true,
      content: () => (
        <LoginPrompt
          onCancel={handleCloseBottomSheet}
          onConfirm={() => {
            handleCloseBottomSheet();
            navigate('auth', { redirecting: true });
          }}
        />
      ),
    });
}
