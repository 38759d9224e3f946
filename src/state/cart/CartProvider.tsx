import { useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { CART_QUERY } from '@/api';
import type { CartQuery } from '@/api/types.generated';
import type { OperationResult } from '@/client/operationResult';
import { cacheAccess } from '@/client/cache';
import { isUnanswered, serverMessage } from '@/client/errors';
import { afterStartup } from '@/client/links/startupLink';
import { SCREEN_OPEN } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
import { enableSalesReactiveVar } from '@/client/local/persistedVariables';
import { useFetchFresh } from '@/client/useFetchFresh';
import { useRetry } from '@/client/useRetry';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { useLatest } from '@/utils/useLatest';
import { CartActionsContext, CartContext, useCurrentCart, useOptimisticCart } from './CartContext';
import { currentCart, openCart } from './openCart';
import { useCartOperations } from './useCartOperations';
import { useCouponMinimum } from './useCouponMinimum';
import { useDeliveryTypeSync } from './useDeliveryTypeSync';

const templateList = ['-0', '-1', '-2', '-3', '-4'].map((id) => ({ id }));

/** The only sign from the back end that a store doesn't sell through this app. */
const REFUSAL = 'Request failed with status code 403';

/** Whether fetching the cart can wait until start-up is over: in the club, if there's a saved copy of it. */
const canWaitFor = (storeId: string) =>
  cacheAccess.readQuery(SCREEN_OPEN)?.screenOpen === ScreenOpenTypes.InPlace &&
  cacheAccess.readQuery(CART_QUERY, { variables: { storeId } }) !== null;

/** Provides the shopper's cart at the selected store. */
export function CartProvider({ children }: PropsWithChildren) {
  const { isLoggedIn, favoriteStore } = useConsumer();
  const hasShop = isShopActive(useApp().configuration);
  const { showSnackbar } = useSnackBar();
  const storeId = favoriteStore?.ecommerceId ?? '';
  const hasCart = Boolean(isLoggedIn && hasShop && storeId);
  const delivery = useDeliveryTypeSync(storeId);
  const fetchFresh = useFetchFresh();

  const onResult = useLatest(({ data, error }: OperationResult<CartQuery>) => {
    if (data?.cart) {
      enableSalesReactiveVar(true);
      return delivery.onCart(data.cart, () => currentCart()?.refetch());
    }
    if (serverMessage(error) !== REFUSAL || favoriteStore?.externalSalesAllowed)
      return showSnackbar(translate('screen.cart.error_get_cart'), 'danger');
    showSnackbar(translate('errors.external_sales_blocked'), 'warning');
    enableSalesReactiveVar(false);
  });

  // A login over another shopper's session leaves `isLoggedIn` true, so the effect below needs this count to open a new
  // cart.
  const [endedSessions, setEndedSessions] = useState(0);
  useOnSessionEnd(() => setEndedSessions(endedSessions + 1));
  useLayoutEffect(() => {
    if (!hasCart) return;
    const cart = openCart(
      storeId,
      () => fetchFresh(CART_QUERY, { storeId }),
      (response) => onResult.current(response),
    );
    if (canWaitFor(storeId)) afterStartup(() => void currentCart()?.ensureLoaded());
    else void cart.refetch();
    return () => cart.leave();
  }, [hasCart, storeId, endedSessions, fetchFresh, onResult]);

  // In the render in which the store changes, the current cart is still the previous store's.
  const isCurrent = useCurrentCart((cart) => cart.storeId) === storeId;
  const status = useCurrentCart((cart) => cart.status);
  const wasUnanswered = useCurrentCart((cart) => cart.isUnanswered) ?? false;
  // A request of its own finds out whether there's a response: nothing that the shopper does waits for it.
  useRetry(isCurrent && status === 'failed' && wasUnanswered, async (context) => {
    const cart = currentCart();
    const { error } = await fetchFresh(CART_QUERY, { storeId }, context);
    if (!isUnanswered(error) && cart === currentCart()) await cart?.ensureLoaded();
  });
  const optimisticCart = useOptimisticCart();
  const cartData = isCurrent && status === 'loaded' ? optimisticCart : undefined;

  const actions = useCartOperations();
  useCouponMinimum(cartData, actions.onCartCouponChanged);

  return (
    <CartActionsContext value={actions}>
      <CartContext
        value={{
          ...actions,
          cartData,
          hasCartFailed: isCurrent && status === 'failed',
          isCartLoading: hasCart && (!isCurrent || status === 'loading'),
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
