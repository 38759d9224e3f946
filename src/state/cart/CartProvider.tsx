import { useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { CART_QUERY } from '@/api';
import type { CartQuery } from '@/api/types.generated';
import type { Answer } from '@/client/answers';
import { cacheAccess } from '@/client/cache';
import { serverMessage } from '@/client/errors';
import { afterRush } from '@/client/links/rushLink';
import { SCREEN_OPEN } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
import { enableSalesReactiveVar } from '@/client/local/persistedVariables';
import { useAsk } from '@/client/useAsk';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { useLatest } from '@/utils/useLatest';
import { CartActionsContext, CartContext, useOpenCart, useShownCart } from './CartContext';
import { currentCart, openCart } from './openCart';
import { useCartOperations } from './useCartOperations';
import { useCouponMinimum } from './useCouponMinimum';
import { useDeliveryTypeSync } from './useDeliveryTypeSync';

const templateList = ['-0', '-1', '-2', '-3', '-4'].map((id) => ({ id }));

/** The only sign by which the back end says that a store doesn't sell through this app. */
const REFUSAL = 'Request failed with status code 403';

/** Whether the request for the cart may leave after the first screen's: in the club, with a saved copy of the cart. */
const canWaitFor = (storeId: string) =>
  cacheAccess.readQuery(SCREEN_OPEN)?.screenOpen === ScreenOpenTypes.InPlace &&
  cacheAccess.readQuery(CART_QUERY, { variables: { storeId } }) !== null;

/** Holds the cart of the shopper at the selected store. */
export function CartProvider({ children }: PropsWithChildren) {
  const { isLoggedIn, favoriteStore } = useConsumer();
  const hasShop = isShopActive(useApp().configuration);
  const { showSnackbar } = useSnackBar();
  const storeId = favoriteStore?.ecommerceId ?? '';
  const isAsked = Boolean(isLoggedIn && hasShop && storeId);
  const delivery = useDeliveryTypeSync(storeId);
  const ask = useAsk();

  const onAnswer = useLatest(({ data, error }: Answer<CartQuery>) => {
    if (data?.cart) {
      enableSalesReactiveVar(true);
      return delivery.onCart(data.cart, () => currentCart()?.ask());
    }
    if (serverMessage(error) !== REFUSAL || favoriteStore?.externalSalesAllowed)
      return showSnackbar(translate('screen.cart.error_get_cart'), 'danger');
    showSnackbar(translate('errors.external_sales_blocked'), 'warning');
    enableSalesReactiveVar(false);
  });

  // Who logs in over another's session gets a cart of her own, though React sees no change.
  const [endedSessions, setEndedSessions] = useState(0);
  useOnSessionEnd(() => setEndedSessions(endedSessions + 1));
  useLayoutEffect(() => {
    if (!isAsked) return;
    const cart = openCart(
      storeId,
      () => ask(CART_QUERY, { storeId }),
      (answer) => onAnswer.current(answer),
    );
    if (canWaitFor(storeId)) afterRush(() => void currentCart()?.becomesKnown());
    else void cart.ask();
    return () => cart.leave();
  }, [isAsked, storeId, endedSessions, ask, onAnswer]);

  // In the render that brings another store, the cart is still the last one's.
  const isCurrent = useOpenCart((cart) => cart.storeId) === storeId;
  const status = useOpenCart((cart) => cart.status);
  const shown = useShownCart();
  const cartData = isCurrent && status === 'answered' ? shown : undefined;

  const actions = useCartOperations();
  useCouponMinimum(cartData, actions.onCartCouponChanged);

  return (
    <CartActionsContext value={actions}>
      <CartContext
        value={{
          ...actions,
          cartData,
          hasCartFailed: isCurrent && status === 'failed',
          isCartLoading: isAsked && (!isCurrent || status === 'awaited'),
          hasProductsInCart: (cartData?.quantityOfItems ?? 0) > 0,
          templateList,
          loadingSaveDeliveryType: delivery.isSaving,
          saveCartDeliveryType: async () =>
            hasShop ? delivery.saveFavorite().finally(() => void actions.refetchCart()) : undefined,
        }}
      >
        {children}
      </CartContext>
    </CartActionsContext>
  );
}
