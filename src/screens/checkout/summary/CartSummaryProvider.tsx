/*
 * Holds the state of the summary step and shares it, along with the totals, through context. The
 * cart, the consumer's data and the shopper's edits are combined into what the order needs and
 * passed to `useConfirmOrder`. That hook returns the cart to display and the progress of the
 * order, which in turn locks the sheets and controls whether the shopper may leave.
 */
import type { PropsWithChildren } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useStoreQuery } from '@/api';
import { cacheAccess } from '@/client/cache';
import { CART_SUMMARY_REMARK_QUERY } from '@/client/local/documents';
import type { LocalAddress } from '@/client/local/LocalState';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { useNavigator } from '@/hooks/useNavigator';
import { useCart } from '@/state/cart/CartContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { masks } from '@/utils/masks';
import { requiredContext } from '@/utils/requiredContext';
import { CheckoutProvider } from '../totals/CheckoutProvider';
import { savedCharges } from '../totals/totals';
import { useCustomState } from '../useCustomState';
import { onlineMethodOf } from './order';
import { useConfirmOrder } from './useConfirmOrder';

/**
 * Only edits are stored here. While a field is undefined, the consumer's own data is used, even if
 * it arrives or changes later.
 */
interface SummaryState {
  sheet?: 'address' | 'document' | 'remark';
  /** The receipt's address, if the shopper has changed it. */
  address?: LocalAddress;
  /** The receipt's tax number, if the shopper has changed it. */
  documentNo?: string;
}

export const [CartSummaryContext, useCartSummary] =
  requiredContext<ReturnType<typeof useSummary>>('CartSummaryProvider');

export function CartSummaryProvider({ children }: PropsWithChildren) {
  // The totals use the cart returned by the order hook, not the live one, which an order empties.
  const summary = useSummary();
  return (
    <CartSummaryContext value={summary}>
      <CheckoutProvider showTotal cart={summary.cart} charges={savedCharges(summary.cart, summary.paymentReservation)}>
        {children}
      </CheckoutProvider>
    </CartSummaryContext>
  );
}

function useSummary() {
  const { cartData } = useCart();
  const { favoriteStore: store, consumerData, addressData } = useConsumer();
  const { back } = useNavigator();
  // Refreshes the cached record behind `favoriteStore`: what the store requires for the receipt may have changed.
  useStoreQuery({ variables: { storeId: store?.id }, skip: !store, fetchPolicy: 'cache-and-network' });

  const [state, merge] = useCustomState<SummaryState>({});
  const address = state.address ?? addressData;
  // `??` respects an empty string as an edit. With `||`, clearing the number would bring back the
  // consumer's.
  const documentNo = state.documentNo ?? masks.username(consumerData?.documentNo ?? '', false);
  // Lives in the local cache and not in `state`, so the remark outlasts this screen.
  const remark = useCachedQuery(CART_SUMMARY_REMARK_QUERY)?.cartSummaryRemark ?? '';

  // The reservation is accepted unless the shopper opts out.
  const { control } = useForm({ defaultValues: { alternativeLabel: false, acceptPaymentReservation: true } });
  const { alternativeLabel, acceptPaymentReservation } = useWatch({ control });
  // Takes the cart as a parameter because it is applied to two: the live cart for the order about
  // to be sent, and the order's cart for display. With Pix the result is false, even if the store
  // offers reservations and the box is ticked.
  const isReserved = (cart: typeof cartData) =>
    Boolean(onlineMethodOf(cart) === 'CREDIT_CARD' && store?.paymentReservation && acceptPaymentReservation);

  const order = useConfirmOrder({
    remark,
    alternativeLabel,
    paymentReservation: isReserved(cartData),
    receiptAddress: address?.id,
    receiptDocumentNo: documentNo,
  });
  // Stays locked after success, so that the details of a placed order can't be edited.
  const isLocked = order.isConfirmingOrder || order.isOrdered;

  const closeSheet = () => merge({ sheet: undefined });
  useGoBack(() => {
    // An open sheet takes the first press. After that, the order hook decides, and a refusal
    // leaves the shopper on the screen.
    if (state.sheet) closeSheet();
    else if (order.canLeave()) back();
  });

  return {
    ...order,
    store,
    control,
    address,
    documentNo,
    remark,
    isLocked,
    paymentReservation: isReserved(order.cart),
    sheet: state.sheet,
    closeSheet,
    // Does nothing while locked. `void` discards the result of the expression, which would be
    // `true` in that case.
    openSheet: (sheet: SummaryState['sheet']) => void (isLocked || merge({ sheet })),
    // One merge stores the address and closes the sheet, whereas saving the document number leaves
    // `sheet` as it is.
    onChangeAddress: (address: LocalAddress) => merge({ address, sheet: undefined }),
    onSaveDocumentNo: (documentNo: string) => merge({ documentNo }),
    onSaveRemark: (remark: string) => cacheAccess.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: remark }),
  };
}
