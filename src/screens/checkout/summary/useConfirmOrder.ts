import { equal } from '@wry/equality';
import { useState } from 'react';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { useCreateCartOrderMutation, useSaveCartRemarksMutation } from '@/api';
import type { CreateCartOrderMutation, CreateCartOrderMutationVariables } from '@/api/types.generated';
import { outcomeOf, serverMessage } from '@/client/errors';
import { overlay } from '@/components/Animation/overlay';
import { useAppReview } from '@/hooks/useAppReview';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCart, type Cart } from '@/state/cart/CartContext';
import { removeAllLines, removeCoupon, type CartEdit } from '@/state/cart/cartEdits';
import { nonEmptyLines } from '@/state/cart/lines';
import { currentCart } from '@/state/cart/openCart';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { Emitter } from '@/utils/emitter';
import { openUrl } from '@/utils/openUrl';
import { readCardRecords } from '../cardRecords';
import { useServerTotal } from '../totals/useServerTotal';
import { clearPurchase, useCheckoutNavigation } from '../useCheckoutNavigation';
import { cardVariables, onlineMethodOf, readOrderError, summaryContent } from './order';
import { useAttempt, type Attempt } from './useAttempt';
import { useClearSale } from './useClearSale';

type Order = NonNullable<CreateCartOrderMutation['createCartOrder']>;

/** The shopper's choices on the summary. */
export type OrderOptions = { remark: string } & Pick<
  CreateCartOrderMutationVariables,
  'receiptAddress' | 'receiptDocumentNo' | 'alternativeLabel' | 'paymentReservation'
>;

/** Applies to the cached cart what the back end has already done to its own. */
const editCachedCart = (edit: CartEdit) => currentCart()?.change({ send: async () => edit });

/** Places the order, at most one per press. */
export function useConfirmOrder(options: OrderOptions) {
  const { cartData, refetchCart } = useCart();
  const storeId = useConsumer().favoriteStore?.ecommerceId ?? '';
  const { fetchCart } = useServerTotal();
  const { back } = useNavigator();
  const { reopen, leaveFor, leaveEmptiedCart, showUncertainOutcome } = useCheckoutNavigation();
  const { showSnackbar } = useSnackBar();
  const { requestReview } = useAppReview();
  const { sendEvent, sendStandardEvent } = useFacebook();
  const { getSessionId } = useClearSale();
  const [saveRemarks] = useSaveCartRemarksMutation({ onError: () => {} });
  const [createOrder, { loading: isCreating }] = useCreateCartOrderMutation({ onError: () => {} });

  /** Another phone may choose another payment meanwhile, along with which no card may be sent. */
  const [chosenPayment] = useState(cartData?.onlinePaymentMethod);

  /** Stays on screen while the back end's cart is emptied. */
  const [cartBeingOrdered, setCartBeingOrdered] = useState<Cart>();
  const [isOrdered, setIsOrdered] = useState(false);

  const showError = (message?: string | null) =>
    showSnackbar(message || translate('screen.checkout.summary.error_confirming_order'), 'danger');

  /** An earlier press may have placed the order after all. */
  const [wasLost, setWasLost] = useState(false);
  const { startAttempt, isOrderSent } = useAttempt(storeId, () => {
    if (wasLost) showUncertainOutcome();
    else showSnackbar(translate('screen.checkout.summary.order_not_sent'), 'danger');
  });

  const isSending = () => isCreating && isOrderSent();

  const isEmptied = (cart: Cart) => !nonEmptyLines(cart).length;
  const leave = () => {
    setIsOrdered(true);
    leaveEmptiedCart();
  };

  /** Sends an empty remark too if the cart still has one from an earlier try, which would be part of the order. */
  const sendRemark = async (cart: Cart, remarks: string, { canSend, isCurrent }: Attempt) => {
    if (!remarks && !cart.remarks) return true;
    const { data, error } = await saveRemarks({ variables: { storeId, remarks }, context: { canSend } });
    if (data) await editCachedCart((cached) => ({ ...cached, remarks }));
    // Some back ends refuse an empty remark.
    if (error && !remarks && outcomeOf(error) !== 'lost') return true;
    if (error && isCurrent()) showError(serverMessage(error));
    return Boolean(data);
  };

  const recover = async (error?: unknown) => {
    // The back end may still be processing the order.
    const isLost = outcomeOf(error) === 'lost';
    if (isLost) {
      setWasLost(true);
      showUncertainOutcome();
    }
    const previousCart = currentCart();
    // The order may exist even after a refusal: a browser that loses the connection sends the request again by itself.
    const cart = await fetchCart();
    // Each session has its own cart, and another shopper didn't place this order.
    if (currentCart() !== previousCart) return;
    if (cart && isEmptied(cart)) return leave();
    if (isLost) return;
    const { step, message, isAboutCard } = readOrderError(error);
    showError(message);
    if (step) reopen(step);
    else if (isAboutCard) back();
  };

  // The back end may end the session instead of responding. The shopper learns the outcome on their return. Nobody else
  // does, because the screen remounts for another shopper.
  const [isOutcomeUnknown, setIsOutcomeUnknown] = useState(false);
  useOnSessionEnd((end) => setIsOutcomeUnknown(end === 'expiry' && isSending()));
  useOnFocus(() => {
    if (!isOutcomeUnknown || !cartData) return;
    setIsOutcomeUnknown(false);
    void recover();
  }, [isOutcomeUnknown, cartData]);

  const finish = async (cart: Cart, { orderId, redirectUrl }: Order) => {
    const id = orderId ?? '';
    setIsOrdered(true);
    sendEvent({ eventName: EVENTS.PURCHASE, args: [{ Realizou: 'Pedido' }] });
    const purchase = { OrderId: id, NumItems: String(nonEmptyLines(cart).length), Currency: 'BRL' };
    sendStandardEvent('Purchased', purchase, cart.cartTotalValue ?? 0);
    await editCachedCart((cached) => removeAllLines(removeCoupon(cached)));
    clearPurchase();
    void refetchCart();

    if (onlineMethodOf(cart) === 'PIX') return leaveFor('pix', { id });
    overlay.show('success', {
      callback: () => {
        if (redirectUrl) void openUrl(redirectUrl);
        leaveFor('order_details', { id, next: 'home' });
      },
    });
  };

  const order = async (cart: Cart, attempt: Attempt) => {
    const { remark, ...receipt } = options;
    const sessionId = await getSessionId();
    if (!(await sendRemark(cart, remark, attempt))) return;
    const mayBeByCard = [chosenPayment, null, 'CREDIT_CARD', 'DEBIT_CARD'].includes(cart.onlinePaymentMethod);
    const records = mayBeByCard ? readCardRecords() : {};
    const variables = { sessionId, storeId, ...receipt, ...cardVariables(cart, records) };
    const { data, error } = await createOrder({ variables, context: { canSend: attempt.canSendOrder } });
    if (data?.createCartOrder) await finish(cart, data.createCartOrder);
    else if (error) await recover(error);
  };

  const checkAndOrder = async (cartOnScreen: Cart, attempt: Attempt) => {
    const cart = await fetchCart();
    if (!cart || !attempt.isCurrent()) return;
    if (isEmptied(cart)) return leave();
    const hasUnconfirmedChanges = Boolean(cart.changedCartItems?.length);
    if (hasUnconfirmedChanges) Emitter.emit('onUnconfirmedChanges');
    // The shopper has only agreed to what is on screen, and another phone may have changed the cart since.
    if (hasUnconfirmedChanges || !equal(summaryContent(cart), summaryContent(cartOnScreen)))
      return showSnackbar(translate('screen.checkout.summary.cart_changed'), 'warning');
    if (attempt.canSend()) await order(cart, attempt);
  };

  const [onConfirmOrder, isConfirmingOrder] = useSingleRun(async () => {
    if (isOrdered || !cartData) return;
    void requestReview();
    setCartBeingOrdered(cartData);
    await startAttempt((attempt) => checkAndOrder(cartData, attempt));
  });

  const cart = isConfirmingOrder || isOrdered ? cartBeingOrdered : cartData;
  return {
    cart,
    onConfirmOrder,
    isConfirmingOrder,
    isOrdered,
    /**
     * Leaving cancels an order that hasn't been sent yet. After its response, the shopper may leave again: finding out
     * what became of it may have to wait for the network.
     */
    canLeave: () => !isOrdered && !isSending(),
  };
}
