import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { useNavigator } from '@/hooks/useNavigator';
import { LoginQuestion } from './LoginQuestion';

/** Gives a function that tells the shopper that a login is needed, and leads there if she wants to. */
export function useLoginQuestion() {
  const { navigate } = useNavigator();
  const { showBottomSheet, handleCloseBottomSheet } = useSheetService();

  return () =>
    showBottomSheet({
      title: 'component.add_to_cart.login_title',
      enableDynamicSizing: true,
      scrollable: true,
      content: () => (
        <LoginQuestion
          onCancel={handleCloseBottomSheet}
          onConfirm={() => {
            handleCloseBottomSheet();
            navigate('auth', { redirecting: true });
          }}
        />
      ),
    });
}
