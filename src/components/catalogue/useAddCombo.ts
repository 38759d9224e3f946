import { useAddComboToCartMutation } from '@/api';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useAddition } from '@/state/cart/useAddition';
import { useCartToFill } from '@/state/cart/useCartToFill';
import { translate, type TranslationKey } from '@/translations';

/** Puts a whole combo into the cart, after a login: `withWarning` the shopper is asked before she's led there. */
export function useAddCombo(comboId: string, successText: TranslationKey, withWarning = false) {
  const { showSnackbar, tellUnexpected } = useSnackBar();
  const cartToFill = useCartToFill();
  const { putIntoCart, onError } = useAddition(tellUnexpected);
  const [add] = useAddComboToCartMutation({
    onCompleted: () => showSnackbar(translate(successText), 'success'),
    onError,
  });
  const [addOnce, addingToCart] = useSingleRun(async () => {
    const storeId = cartToFill()?.storeId;
    if (storeId) await putIntoCart(() => add({ variables: { addComboToCartId: comboId, storeId } }));
  });
  const onAddToCart = useLoggedinAction(addOnce, withWarning);

  return { onAddToCart: () => void onAddToCart(), addingToCart };
}
