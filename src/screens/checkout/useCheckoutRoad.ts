import { CommonActions, useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { RouteArguments, RouteName } from '@/hooks/routes';
import { useNavigator } from '@/hooks/useNavigator';
import { useCart } from '@/state/cart/CartContext';

const road = ['cart', 'checkout', 'checkout_payment_method', 'checkout_summary'] as const;
export type Step = (typeof road)[number];

/** The ways between the steps of a purchase, and out of them. */
export function useCheckoutRoad() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { navigate, navigateHome } = useNavigator();
  const { refetchCart } = useCart();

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

  return {
    /** The next step shows the server's numbers, so it opens only once the cart has come. A failure has been told. */
    async advanceTo(step: Step, onLeave?: () => void) {
      const cart = await refetchCart();
      if (!cart || !navigation.isFocused()) return;
      onLeave?.();
      if (cart.cartTotalValue) navigate(step);
      else navigateHome();
    },
    reopen: (step: Step) => replaceFrom(step, step),
    leaveFor: <Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) =>
      replaceFrom('cart', name, params),
  };
}
