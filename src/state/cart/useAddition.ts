import type { ErrorLike } from '@apollo/client';
import type { Answer } from '@/client/answers';
import { outcomeOf } from '@/client/errors';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { currentCart } from './openCart';

/** The back end may go on with a change whose connection broke. */
const AFTERMATH = 5000;

/**
 * For a change that puts many products into the cart at once. Later taps wait for it, and for what the cart holds then.
 * Whether one was made whose answer got lost can't be told from the cart: the shopper is asked to look.
 */
export function useAddition(tellFailure: (error: ErrorLike) => void) {
  const { showSnackbar } = useSnackBar();

  return {
    async putIntoCart(add: () => Promise<Answer<unknown>>) {
      const cart = currentCart();
      // An order is bought again without a store too.
      await (cart ? cart.change({ send: async () => void (await add()) }) : add());
    },
    onError(error: ErrorLike) {
      if (outcomeOf(error) !== 'lost') return tellFailure(error);
      showSnackbar(translate('errors.unconfirmed_addition'), 'warning');
      setTimeout(() => void currentCart()?.ask(), AFTERMATH);
    },
  };
}
