/*
 * Turns a press into the product's new total in the cart. The order matters: first there has to be
 * a cart, then the quantity is worked out and held against the limits, and only then is it sent,
 * so a refused quantity never reaches `addItemToCart`.
 */
import { stepsOf } from '@/components/catalogue/AddToCartButton/steps';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCartActions, useCartLine } from '@/state/cart/CartContext';
import { exceededLimit } from '@/state/cart/limits';
import { useRequireCart } from '@/state/cart/useRequireCart';
import { translate } from '@/translations';
import { roundQuantity } from '@/utils/money';
import type { Entry } from './useShoppingListDetails';

/** Returns a function that adds one more step of a product to the cart, like the "+" on its card. */
export function useAddEntryToCart(product: Entry['product']) {
  const requireCart = useRequireCart();
  const { addItemToCart } = useCartActions();
  const line = useCartLine(product.id);
  const { showSnackbar, showUnexpectedWarning } = useSnackBar();

  return () => {
    if (!requireCart()) return;
    const { firstStep, nextStep, limits } = stepsOf(product);
    // The new total, not the amount added: a line of 2 with a next step of 0.5 gives 2.5. The sum
    // is rounded because floating-point additions drift, as in 0.1 + 0.2.
    const quantity = line ? roundQuantity(line.quantity + nextStep) : firstStep;
    const refusal = exceededLimit(limits, quantity);
    if (refusal) return showSnackbar(refusal.message, refusal.snackBarType);

    // A product that's already in the cart keeps its line's variant; otherwise it's the default
    // one, or undefined if none is marked.
    const variant = line ? line.variant : product.variants?.find((each) => each?.default);
    addItemToCart({ product, quantity, variant }).then(
      (isAdded) => isAdded && showSnackbar(translate('screen.shopping_list_details.add_item_success'), 'success'),
      showUnexpectedWarning,
    );
  };
}
