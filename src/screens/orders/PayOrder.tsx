/*
 * Picks the label and the target of an order's main button from its payment state. A pending
 * payment leads to the payment page or the Pix screen, and any other order to its details.
 */
import { Button } from '@/components/Button/Button';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { openUrl } from '@/utils/openUrl';
import type { Order } from './order';
import { onlineMethod } from './wording';

interface PayOrderProps {
  order: Pick<Order, 'id' | 'active' | 'pendingPayment' | 'onlinePayment'>;
  origin: 'detail' | 'history';
}

/** A button to the payment of an order that is waiting for it, or to the details of any other. */
export function PayOrder({ order: { id, active, pendingPayment, onlinePayment }, origin }: PayOrderProps) {
  const { navigate } = useNavigator();
  const { showSnackbar } = useSnackBar();
  // The details screen is already the target for an order with nothing to pay, so the button would
  // lead nowhere new.
  if (origin === 'detail' && !pendingPayment) return null;

  const onPayPress = async () => {
    if (!pendingPayment) return navigate('order_details', { id });
    // The redirect wins when an active order has both links; an inactive order never opens it and
    // can only reach the Pix screen.
    if (active && onlinePayment?.redirectUrl) {
      if (!(await openUrl(onlinePayment.redirectUrl))) showSnackbar(translate('errors.open_link'), 'danger');
    } else if (onlinePayment?.copyAndPasteLink) navigate('pix', { id, back: true });
  };

  return (
    <Button mt="t2" testID="action_pay_button" onPress={() => void onPayPress()}>
      {pendingPayment
        ? `screen.order_details.payment_info.pay_button.${onlineMethod(onlinePayment) ?? 'other'}`
        : 'screen.order_history.track_order'}
    </Button>
  );
}
