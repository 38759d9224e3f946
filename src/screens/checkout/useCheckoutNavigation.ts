import { CommonActions, useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { cacheAccess } from '@/client/cache';
import { CART_SUMMARY_REMARK_QUERY } from '@/client/local/documents';
import type { RouteArguments, RouteName } from '@/hooks/routes';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCart } from '@/state/cart/CartContext';
import { translate } from '@/translations';
import { Emitter } from '@/utils/emitter';
import { clearCardRecords } from './cardRecords';

const steps = ['cart', 'checkout', 'checkout_payment_method', 'checkout_summary'] as const;
export type Step = (typeof steps)[number];

/** Clears the remark and the card once the cart has become an order. */
export function clearPurchase() {
  cacheAccess.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: null });
  clearCardRecords();
  Emitter.emit('onCartEmpty');
}

/** Navigates between the steps of a purchase, and out of them. */
export function useCheckoutNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { navigate } = useNavigator();
  const { refetchCart } = useCart();
  const { showSnackbar } = useSnackBar();

  /** Replaces this step and all later ones on the stack with a new screen. */
  const replaceFrom = (step: Step, name: RouteName, params: object = {}) =>
    navigation.dispatch((state) => {
      const removedSteps: readonly string[] = steps.slice(steps.indexOf(step));
      const first = state.routes.findIndex((route) => removedSteps.includes(route.name));
      const remainingRoutes = first < 0 ? state.routes : state.routes.slice(0, first);
      const routes = [...remainingRoutes, { key: `${name}-${Date.now()}`, name, params }];
      // The stack keeps its key: React Navigation needs it to remove the same steps from the browser's history.
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });

  const leaveFor = <Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) =>
    replaceFrom('cart', name, params);
  const showUncertainOutcome = () => showSnackbar(translate('screen.checkout.summary.order_uncertain'), 'warning');

  /** An emptied cart has probably become an order, here or elsewhere: the shopper should check before buying again. */
  const leaveEmptiedCart = () => {
    showUncertainOutcome();
    clearPurchase();
    leaveFor('orders');
  };

  return {
    /** Refetches the cart first, because the next step shows the back end's amounts. A failure shows a message. */
    async advanceTo(step: Step, onLeave?: () => void) {
      const cart = await refetchCart();
      if (!cart || !navigation.isFocused()) return;
      onLeave?.();
      if (cart.cartTotalValue) navigate(step);
      else leaveEmptiedCart();
    },
    /** Does nothing if the shopper has left this step meanwhile. */
    reopen: (step: Step) => navigation.isFocused() && replaceFrom(step, step),
    leaveFor,
    leaveEmptiedCart,
    showUncertainOutcome,
  };
}
