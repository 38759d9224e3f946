import { useAddComboToCartMutation } from '@/api';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { apartFromTaps } from '@/state/cart/apartFromTaps';
import { translate, type TranslationKey } from '@/translations';

/** Puts a whole combo into the cart, after a login: `withWarning` the shopper is asked before she's led there. */
export function useAddCombo(comboId: string, successText: TranslationKey, withWarning = false) {
  const [store] = useSelectedStore();
  const { showSnackbar, tellUnexpected } = useSnackBar();
  const [add] = useAddComboToCartMutation({
    variables: { addComboToCartId: comboId, storeId: store?.ecommerceId ?? '' },
    onCompleted: () => showSnackbar(translate(successText), 'success'),
    onError: tellUnexpected,
  });
  const [addOnce, addingToCart] = useSingleRun(() => apartFromTaps(add));
  const onAddToCart = useLoggedinAction(addOnce, withWarning);

  return { onAddToCart: () => void onAddToCart(), addingToCart };
}
