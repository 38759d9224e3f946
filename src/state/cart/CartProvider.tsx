import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { useLayoutEffect, useState, type PropsWithChildren } from 'react';
import { CART_QUERY, useCartQuery } from '@/api';
import { cacheAccess } from '@/client/cache';
import { SCREEN_OPEN } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
import { enableSalesReactiveVar } from '@/client/local/persistedVariables';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { useLatest } from '@/utils/useLatest';
import { CartActionsContext, CartContext, useShownCart } from './CartContext';
import { cartStore } from './cartStore';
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

  useLayoutEffect(() => (isAsked ? cartStore.follow(storeId) : undefined), [isAsked, storeId]);

  const tellFailure = ({ message }: ErrorLike) => {
    if (message !== REFUSAL || favoriteStore?.externalSalesAllowed)
      return showSnackbar(translate('screen.cart.error_get_cart'), 'danger');
    showSnackbar(translate('errors.external_sales_blocked'), 'warning');
    enableSalesReactiveVar(false);
  };

  // No request shares an answer with one that left before a change of the cart, and none lands after a newer one.
  const [context] = useState(() => ({ queryDeduplication: false, serialKey: 'cart', canWait: canWaitFor(storeId) }));
  const { data, error, loading, networkStatus, refetch } = useCartQuery({
    variables: { storeId },
    skip: !isAsked,
    context,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    onError: (error) => {
      cartStore.noteOutcome(false);
      tellFailure(error);
    },
    onCompleted: ({ cart }): void => {
      cartStore.noteOutcome(true);
      enableSalesReactiveVar(true);
      if (cart) delivery.onCart(cart, () => refetch());
    },
  });

  // The cart shows once the back end has answered for this store, and stays when a refresh fails.
  const [answeredStore, setAnsweredStore] = useState<string>();
  const knownStore = isAsked && (data || answeredStore === storeId) ? storeId : undefined;
  if (knownStore !== answeredStore) setAnsweredStore(knownStore);
  const shown = useShownCart();
  const cartData = knownStore && shown?.storeId ? shown : undefined;

  const refetchCart = async () => {
    if (!isAsked) return undefined;
    return refetch().then(
      (answer) => answer.data?.cart ?? undefined,
      () => undefined,
    );
  };
  const status = useLatest(networkStatus);
  const cartBecomesKnown = () => {
    // If the last request failed, no other is under way that could bring the answer.
    if (!cartStore.isKnown() && status.current >= NetworkStatus.ready) void refetchCart();
    return cartStore.becomesKnown();
  };
  const catchUp = () => {
    const answered = cartStore.answered();
    // With a coupon only the back end knows the new total: the discount may have a limit, or need a minimum.
    const isCertain = status.current >= NetworkStatus.ready && answered && !answered.coupon;
    // There's one cart for all stores. After a change of store, ask for it there to show what was added before.
    if (!isCertain || answered.storeId !== storeId) void refetchCart();
  };
  const actions = useCartOperations({ storeId, refetchCart, cartBecomesKnown, catchUp });
  useCouponMinimum(cartData, actions.onCartCouponChanged);

  return (
    <CartActionsContext value={actions}>
      <CartContext
        value={{
          ...actions,
          cartData,
          cartError: error,
          isCartLoading: loading,
          hasProductsInCart: (cartData?.quantityOfItems ?? 0) > 0,
          templateList,
          loadingSaveDeliveryType: delivery.isSaving,
          saveCartDeliveryType: async () =>
            hasShop ? delivery.saveFavorite().finally(() => void refetchCart()) : undefined,
        }}
      >
        {children}
      </CartContext>
    </CartActionsContext>
  );
}
