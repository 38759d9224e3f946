import type { ErrorLike } from '@apollo/client';
import type { OperationResult } from '@/client/operationResult';
import { outcomeOf } from '@/client/errors';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { currentCart } from './openCart';

/** In ms, before the cart is refetched after a lost response: the back end may still be adding the products. */
const REFETCH_DELAY = 5000;

/**
 * For a change that adds many products at once. Later taps wait for it, and count on top of what the cart holds then.
 * If its response is lost, the cart can't tell whether they were added: the shopper is asked to check.
 */
export function useBulkAddToCart(showFailure: (error: ErrorLike) => void) {
  const { showSnackbar } = useSnackBar();

  return {
    async runAddition(add: () => Promise<OperationResult<unknown>>) {
      const cart = currentCart();
      // A past order can be reordered even without a store, and so without a cart.
      await (cart ? cart.change({ send: async () => void (await add()) }) : add());
    },
    onError(error: ErrorLike) {
      if (outcomeOf(error) !== 'lost') return showFailure(error);
      showSnackbar(translate('errors.unconfirmed_addition'), 'warning');
      setTimeout(() => void currentCart()?.refetch(), REFETCH_DELAY);
    },
  };
}
