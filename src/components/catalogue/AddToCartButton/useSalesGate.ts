import { deliveryModeChangeRequiredReactiveVar, enableSalesReactiveVar } from '@/client/local/persistedVariables';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useRequireCart } from '@/state/cart/useRequireCart';
import { translate } from '@/translations';

/**
 * Returns a function that says whether the cart may be changed now. If not, it tells the shopper why, or opens what has
 * to be done first.
 */
export function useSalesGate() {
  const { navigate } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const requireCart = useRequireCart();

  // Read on press, so that no card has to watch these variables.
  return () => {
    if (deliveryModeChangeRequiredReactiveVar()) navigate('delivery_mode', { showWarning: true });
    else if (!enableSalesReactiveVar()) showSnackbar(translate('errors.external_sales_blocked'), 'warning');
    else return Boolean(requireCart());
    return false;
  };
}
