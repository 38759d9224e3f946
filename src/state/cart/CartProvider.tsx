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

/** All by which the back end tells that a store sells in its own shop only. */
const REFUSAL = 'Request failed with status code 403';

/** A start on the club's side, with a saved cart to show should the shopper cross over, is in no hurry for it. */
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

  // A request that left before a change can't answer for one that is made after it, nor land after its answer.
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

  // The saved copy is no answer; but a refresh that fails doesn't take away the one that came.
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
    // After a failure nobody else asks again.
    if (!cartStore.isKnown() && status.current >= NetworkStatus.ready) void refetchCart();
    return cartStore.becomesKnown();
  };
  const catchUp = () => {
    const answered = cartStore.answered();
    // What a coupon gives on another total only the back end knows: it may have been capped, or below its minimum.
    const isCertain = status.current >= NetworkStatus.ready && answered && !answered.coupon;
    // The cart moves with the shopper: what a store's card has just added belongs to the one she has gone to since.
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
