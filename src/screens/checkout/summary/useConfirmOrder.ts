import { equal } from '@wry/equality';
import { useState } from 'react';
import { EVENTS } from '@/analytics/events';
import { useFacebook } from '@/analytics/useFacebook';
import { useCreateCartOrderMutation, useSaveCartRemarksMutation } from '@/api';
import type { CreateCartOrderMutation, CreateCartOrderMutationVariables } from '@/api/types.generated';
import { outcomeOf, serverMessage } from '@/client/errors';
import { overlay } from '@/components/Animation/overlay';
import { openPaymentPage } from '@/components/cart/openPaymentPage';
import { useAppReview } from '@/hooks/useAppReview';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCart, type Cart } from '@/state/cart/CartContext';
import { removeAllLines, type CartEdit } from '@/state/cart/cartEdits';
import { heldLines } from '@/state/cart/lines';
import { currentCart } from '@/state/cart/openCart';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { Emitter } from '@/utils/emitter';
import { readCardRecords } from '../cardRecords';
import { useServerTotal } from '../totals/useServerTotal';
import { forgetPurchase, useCheckoutRoad } from '../useCheckoutRoad';
import { agreedOn, cardVariables, onlineMethodOf, readRefusal } from './order';
import { useClearSale } from './useClearSale';

type Order = NonNullable<CreateCartOrderMutation['createCartOrder']>;

/** What the summary adds to the server's cart. */
export type Wishes = { remark: string } & Pick<
  CreateCartOrderMutationVariables,
  'receiptAddress' | 'receiptDocumentNo' | 'alternativeLabel' | 'paymentReservation'
>;

/** Notes in the cached cart what the server has done to its own. */
const noteInCart = (edit: CartEdit) => currentCart()?.change({ send: async () => edit });

/** From one press to at most one order. */
export function useConfirmOrder(wishes: Wishes) {
  const { cartData, refetchCart } = useCart();
  const storeId = useConsumer().favoriteStore?.ecommerceId ?? '';
  const { ask } = useServerTotal();
  const { back } = useNavigator();
  const { reopen, leaveFor, leaveEmptied, tellUncertain } = useCheckoutRoad();
  const { showSnackbar } = useSnackBar();
  const { requestReview } = useAppReview();
  const { sendEvent, sendStandardEvent } = useFacebook();
  const { getSessionId } = useClearSale();
  const [saveRemarks] = useSaveCartRemarksMutation({ onError: () => {} });
  const [createOrder, { loading: isAnswerAwaited }] = useCreateCartOrderMutation({ onError: () => {} });

  /** The cart as it was sent: it stays on the screen while the server's is emptied. */
  const [sentCart, setSentCart] = useState<Cart>();
  const [isOrdered, setIsOrdered] = useState(false);

  const tell = (message?: string | null) =>
    showSnackbar(message || translate('screen.checkout.summary.error_confirming_order'), 'danger');

  /** The server's cart, if it's there to be ordered. */
  const askForCart = async () => {
    const cart = await ask();
    if (!cart || heldLines(cart).length) return cart;
    setIsOrdered(true);
    leaveEmptied();
    return undefined;
  };

  /** An emptied remark is sent too: else the one of an earlier try would be ordered. */
  const sendRemark = async (cart: Cart, remarks: string) => {
    if (!remarks && !cart.remarks) return true;
    const { data, error } = await saveRemarks({ variables: { storeId, remarks } });
    if (data) await noteInCart((held) => ({ ...held, remarks }));
    if (error) tell(serverMessage(error));
    return Boolean(data);
  };

  const recover = async (error?: unknown) => {
    // The server may still be at work on the order.
    const isLost = outcomeOf(error) === 'lost';
    if (isLost) tellUncertain();
    // Even a refusal may follow an order: a browser resends by itself when the connection is cut before the answer.
    if (!(await askForCart()) || isLost) return;
    const { step, message, isAboutCard } = readRefusal(error);
    tell(message);
    if (step) reopen(step);
    else if (isAboutCard) back();
  };

  // The back end may end her session instead of answering. She hears of it on her return, and nobody else does: another
  // shopper gets a summary of his own.
  const [isUnanswered, setIsUnanswered] = useState(false);
  useOnSessionEnd((end) => setIsUnanswered(end === 'expiry' && isAnswerAwaited));
  useOnFocus(() => {
    if (!isUnanswered || !cartData) return;
    setIsUnanswered(false);
    void recover();
  }, [isUnanswered, cartData]);

  const finish = async (cart: Cart, { orderId, redirectUrl }: Order) => {
    const id = orderId ?? '';
    setIsOrdered(true);
    sendEvent({ eventName: EVENTS.PURCHASE, args: [{ Realizou: 'Pedido' }] });
    const purchase = { OrderId: id, NumItems: String(heldLines(cart).length), Currency: 'BRL' };
    sendStandardEvent('Purchased', purchase, cart.cartTotalValue ?? 0);
    await noteInCart(removeAllLines);
    forgetPurchase();
    void refetchCart();

    if (onlineMethodOf(cart) === 'PIX') return leaveFor('pix', { id });
    overlay.show('success', {
      callback: () => {
        if (redirectUrl) void openPaymentPage(redirectUrl);
        leaveFor('order_details', { id, next: 'home' });
      },
    });
  };

  const order = async (cart: Cart) => {
    const { remark, ...receipt } = wishes;
    const sessionId = await getSessionId();
    if (!(await sendRemark(cart, remark))) return;
    const variables = { sessionId, storeId, ...receipt, ...cardVariables(cart, readCardRecords()) };
    const { data, error } = await createOrder({ variables });
    if (data?.createCartOrder) await finish(cart, data.createCartOrder);
    else if (error) await recover(error);
  };

  const [onConfirmOrder, isConfirmingOrder] = useSingleRun(async () => {
    if (isOrdered || !cartData) return;
    void requestReview();
    setSentCart(cartData);
    const cart = await askForCart();
    if (!cart) return;
    const hasOpenChanges = Boolean(cart.changedCartItems?.length);
    if (hasOpenChanges) Emitter.emit('onUnconfirmedChanges');
    // The shopper has agreed to what is on the screen, and to nothing else: another phone may have changed the cart.
    if (!hasOpenChanges && equal(agreedOn(cart), agreedOn(cartData))) await order(cart);
    else showSnackbar(translate('screen.checkout.summary.cart_changed'), 'warning');
  });

  const cart = isConfirmingOrder || isOrdered ? sentCart : cartData;
  return { cart, onConfirmOrder, isConfirmingOrder, isOrdered };
}
