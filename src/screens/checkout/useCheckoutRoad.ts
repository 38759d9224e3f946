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

const road = ['cart', 'checkout', 'checkout_payment_method', 'checkout_summary'] as const;
export type Step = (typeof road)[number];

/** For a cart that has become an order. */
export function forgetPurchase() {
  cacheAccess.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: null });
  clearCardRecords();
  Emitter.emit('onCartEmpty');
}

/** The ways between the steps of a purchase, and out of them. */
export function useCheckoutRoad() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { navigate } = useNavigator();
  const { refetchCart } = useCart();
  const { showSnackbar } = useSnackBar();

  /** Takes this step and the later ones off the stack, and puts a new screen in their place. */
  const replaceFrom = (step: Step, name: RouteName, params: object = {}) =>
    navigation.dispatch((state) => {
      const leaving: readonly string[] = road.slice(road.indexOf(step));
      const first = state.routes.findIndex((route) => leaving.includes(route.name));
      const kept = first < 0 ? state.routes : state.routes.slice(0, first);
      const routes = [...kept, { key: `${name}-${Date.now()}`, name, params }];
      // The stack keeps its key: by it React Navigation takes the same steps off the browser's history.
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });

  const leaveFor = <Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) =>
    replaceFrom('cart', name, params);
  const tellUncertain = () => showSnackbar(translate('screen.checkout.summary.order_uncertain'), 'warning');

  /** An emptied cart has probably become an order, here or elsewhere: she looks before she buys again. */
  const leaveEmptied = () => {
    tellUncertain();
    forgetPurchase();
    leaveFor('orders');
  };

  return {
    /** The next step shows the server's numbers, so it opens only once the cart has come. A failure has been told. */
    async advanceTo(step: Step, onLeave?: () => void) {
      const cart = await refetchCart();
      if (!cart || !navigation.isFocused()) return;
      onLeave?.();
      if (cart.cartTotalValue) navigate(step);
      else leaveEmptied();
    },
    reopen: (step: Step) => replaceFrom(step, step),
    leaveFor,
    leaveEmptied,
    tellUncertain,
  };
}
