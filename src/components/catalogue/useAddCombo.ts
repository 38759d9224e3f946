import { useAddComboToCartMutation } from '@/api';
import { isTransportError } from '@/client/errors';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCartActions } from '@/state/cart/CartContext';
import { translate, type TranslationKey } from '@/translations';

/** Puts a whole combo into the cart, after a login. */
export function useAddCombo(comboId: string, successText: TranslationKey) {
  const [store] = useSelectedStore();
  const { quantitiesLanded, refetchCart } = useCartActions();
  const { showSnackbar, tellUnexpected } = useSnackBar();

  const [add] = useAddComboToCartMutation({
    variables: { addComboToCartId: comboId, storeId: store?.ecommerceId ?? '' },
    onCompleted: ({ addComboToCart }) => {
      const message = addComboToCart?.message;
      if (message !== 'success') return showSnackbar(message || translate('errors.unexpected'), 'danger');
      showSnackbar(translate(successText), 'success');
      void refetchCart();
    },
    onError: (error) => {
      tellUnexpected();
      // Only the answer may have been lost.
      if (isTransportError(error)) void refetchCart();
    },
  });

  const [addOnce, addingToCart] = useSingleRun(async () => {
    // A quantity that landed later would take the combo's share of that product away again.
    await quantitiesLanded();
    await add();
  });
  const onAddToCart = useLoggedinAction(addOnce);

  return { onAddToCart: () => void onAddToCart(), addingToCart };
}
