/*
 * Builds the press handler that adds a combo out of nested wrappers. The login check comes first,
 * then the guard for a single run, then the cart check and the mutation itself, which ends in a
 * success message or in the onError of the bulk addition.
 */
import { useAddComboToCartMutation } from '@/api';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useBulkAddToCart } from '@/state/cart/useBulkAddToCart';
import { useRequireCart } from '@/state/cart/useRequireCart';
import { translate, type TranslationKey } from '@/translations';

/** Adds a whole combo to the cart. Guests are sent to the login: at once, or after a prompt if `withWarning`. */
export function useAddCombo(comboId: string, successText: TranslationKey, withWarning = false) {
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const requireCart = useRequireCart();
  const { runAddition, onError } = useBulkAddToCart(showUnexpectedError);
  const [add] = useAddComboToCartMutation({
    onCompleted: () => showSnackbar(translate(successText), 'success'),
    onError,
  });
  const [addOnce, addingToCart] = useSingleRun(async () => {
    // Without a cart or its store id nothing is sent.
    const storeId = requireCart()?.storeId;
    if (storeId) await runAddition(() => add({ variables: { addComboToCartId: comboId, storeId } }));
  });
  const onAddToCart = useLoggedinAction(addOnce, withWarning);

  // The wrapper drops the promise and any press event, so neither reaches the caller or the
  // action.
  return { onAddToCart: () => void onAddToCart(), addingToCart };
}
