/*
 * Holds the state of a Pix payment and shares it through context. Each query result is stored as
 * the order; the first whose payment is no longer due triggers a message and, directly or after
 * the success animation, sets `hasEnded`. An effect then leaves the screen, waiting for focus if
 * need be. The back action leaves through the same function, and one ref keeps the outcome and the
 * navigation from happening twice.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { useOrderDetailsQuery } from '@/api';
import { overlay } from '@/components/Animation/overlay';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { requiredContext } from '@/utils/requiredContext';
import { isPaymentDue, type Order } from '../order';

const POLL_INTERVAL = 10_000;
const unpaidStatuses: Order['orderStatus'][] = ['DENIED', 'CANCELED', 'REFUNDED'];

/** Polls an order until its payment is no longer due, then closes the screen. */
function usePayment() {
  const { replace, back, params } = useNavigator<'pix'>();
  const { id = '', back: goesBack } = params;
  const { showSnackbar } = useSnackBar();
  const [codeCopied, setCodeCopied] = useState(false);
  /** The last order received, so that a failed poll doesn't remove the code from the screen. */
  const [order, setOrder] = useState<Order | null>();
  // A ref, because callbacks of an older render must see a change to these flags at once; state
  // would show it only from the next render.
  const progress = useRef({ hasShownOutcome: false, hasLeft: false });

  // Another screen may be on top when the payment ends: `replace` would replace that one.
  const isFocused = useIsFocused();
  const goToOrderDetail = () => {
    if (!isFocused || progress.current.hasLeft) return;
    progress.current.hasLeft = true;
    if (goesBack) back();
    else replace('order_details', { id, next: '/home' });
  };
  // Leaves at once: a moment later, React Navigation would already be repairing the browser's history.
  useGoBack(goToOrderDetail);

  // If the payment ends while another screen is on top, `goToOrderDetail` returns without setting
  // `hasLeft`. `isFocused` is a dependency so that the effect tries again once focus returns.
  const [hasEnded, setHasEnded] = useState(false);
  const leaveAfterPayment = useEffectEvent(goToOrderDetail);
  useEffect(() => {
    if (hasEnded) leaveAfterPayment();
  }, [hasEnded, isFocused]);

  const { loading, error, refetch } = useOrderDetailsQuery({
    variables: { orderId: id },
    skip: !id,
    pollInterval: POLL_INTERVAL,
    notifyOnNetworkStatusChange: true,
    onCompleted: ({ order }) => {
      // Stored before the checks, so that a null order reaches `isUnknown` and a still unpaid one
      // shows its code.
      setOrder(order);
      if (!order || isPaymentDue(order) || progress.current.hasShownOutcome || progress.current.hasLeft) return;
      progress.current.hasShownOutcome = true;
      // A status outside the list counts as paid, since the payment is already known not to be
      // due.
      if (unpaidStatuses.includes(order.orderStatus)) {
        showSnackbar(translate('screen.pix.payment_expired'), 'warning');
        setHasEnded(true);
      } else {
        showSnackbar(translate('screen.pix.payment_success'), 'success');
        overlay.show('success', { callback: () => setHasEnded(true) });
      }
    },
  });
  const code = order?.onlinePayment?.copyAndPasteLink ?? '';

  const onCopyCode = () =>
    void copyToClipboard(code).then(
      () => {
        setCodeCopied(true);
        showSnackbar(translate('screen.pix.copy_success'), 'success');
      },
      () => showSnackbar(translate('screen.pix.copy_error'), 'danger'),
    );

  // A press during a running request is ignored. Only a payment that is still due gets its message
  // here; `onCompleted` handles the other outcomes.
  const onPaid = () => {
    if (loading) return;
    refetch().then(
      ({ data }) =>
        data?.order && isPaymentDue(data.order) && showSnackbar(translate('screen.pix.payment_due'), 'warning'),
      () => {},
    );
  };

  return {
    order,
    code,
    loading,
    isUnknown: !id || order === null,
    hasFailed: Boolean(error) && !order,
    retry: refetch,
    codeCopied,
    onCopyCode,
    onPaid,
  };
}

export const [PixContext, usePix] = requiredContext<ReturnType<typeof usePayment>>('PixProvider');

/**
 * `usePayment` runs once, here, so that the components below share one poll.
 */
export function PixProvider({ children }: { children: ReactNode }) {
  return <PixContext value={usePayment()}>{children}</PixContext>;
}
