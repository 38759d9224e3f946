import { useNavigation } from '@react-navigation/native';
import { useAddOrderItemsToCartMutation } from '@/api';
import { outcomeOf } from '@/client/errors';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useAddition } from '@/state/cart/useAddition';
import { translate } from '@/translations';

/** Puts an order's products into the cart again. `changes` is what the shopper has to confirm about them. */
export function useReorder(id: string, onDone: () => void) {
  const navigation = useNavigation();
  const { navigate } = useNavigator();
  const { showSnackbar, tellFailure } = useSnackBar();
  const tellSuccess = () =>
    showSnackbar(translate('screen.order_history.reorder.confirm_description_snackbar', { id }), 'success');

  const { putIntoCart, onError } = useAddition(tellFailure);
  const [reorder, { data }] = useAddOrderItemsToCartMutation({
    variables: { id },
    onError: (error) => {
      // Another "yes" would put everything into the cart again.
      if (outcomeOf(error) === 'lost') onDone();
      onError(error);
    },
    onCompleted: ({ addOrderItemsToCart: answer }) => {
      onDone();
      if (answer?.changedReBuyItems?.length) return;
      tellSuccess();
      // A shopper who has opened another screen meanwhile stays there.
      if (navigation.isFocused()) navigate('cart');
    },
  });
  const changed = data?.addOrderItemsToCart?.changedReBuyItems;

  return {
    reorder: () => putIntoCart(reorder),
    changes: changed?.length ? { rebuyChangedCartItems: changed, actionAfterConfirm: tellSuccess } : undefined,
  };
}
