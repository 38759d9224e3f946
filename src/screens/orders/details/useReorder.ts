import { useNavigation } from '@react-navigation/native';
import { useAddOrderItemsToCartMutation } from '@/api';
import { outcomeOf } from '@/client/errors';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useBulkAddToCart } from '@/state/cart/useBulkAddToCart';
import { translate } from '@/translations';

/**
 * Adds an order's products to the cart again. `changes` has those that have changed since, for the shopper to confirm.
 */
export function useReorder(id: string, onDone: () => void) {
  const navigation = useNavigation();
  const { navigate } = useNavigator();
  const { showSnackbar, showFailure } = useSnackBar();
  const showSuccess = () =>
    showSnackbar(translate('screen.order_history.reorder.confirm_description_snackbar', { id }), 'success');

  const { runAddition, onError } = useBulkAddToCart(showFailure);
  const [reorder, { data }] = useAddOrderItemsToCartMutation({
    variables: { id },
    onError: (error) => {
      // Closes the sheet: another "yes" would add everything again.
      if (outcomeOf(error) === 'lost') onDone();
      onError(error);
    },
    onCompleted: ({ addOrderItemsToCart: result }) => {
      onDone();
      if (result?.changedReBuyItems?.length) return;
      showSuccess();
      // A shopper who has opened another screen meanwhile stays there.
      if (navigation.isFocused()) navigate('cart');
    },
  });
  const changed = data?.addOrderItemsToCart?.changedReBuyItems;

  return {
    reorder: () => runAddition(reorder),
    changes: changed?.length ? { rebuyChangedCartItems: changed, actionAfterConfirm: showSuccess } : undefined,
  };
}
