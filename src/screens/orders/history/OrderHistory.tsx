/*
 * The order history, for shoppers who are logged in; a guest sees a prompt to log in instead. The
 * provider loads the orders once, and the screen and the list inside it read the same result. The
 * active order goes into the list's header, and the others become its rows.
 */
import { Button } from '@/components/Button/Button';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { Screen } from '@/components/Screen/Screen';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { innerColumn } from '@/theme';
import { ActiveOrder } from './ActiveOrder';
import { Order } from './Order';
import { OrderHistoryProvider, useOrderHistory } from './OrderHistoryProvider';
import { OrdersShimmer } from './OrdersShimmer';

const bgStatusBar = 'client.primary.backgroundColor';

/**
 * The provider sits inside the logged-in branch because it sends its query as soon as it is
 * mounted. A guest therefore requests nothing, and the login brings the first request.
 */
export const OrderHistory = () =>
  useConsumer().isLoggedIn ? (
    <OrderHistoryProvider>
      <OrderHistoryScreen />
    </OrderHistoryProvider>
  ) : (
    <NotLoggedIn type="screen" bgStatusBar={bgStatusBar} />
  );

/**
 * Separate from OrderHistory because the context can only be read below its provider.
 */
function OrderHistoryScreen() {
  const { hasNoOrders } = useOrderHistory();
  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      // The white of the footer extends to the edge of the screen.
      backgroundColor={hasNoOrders ? 'white' : 'backgroundDefault'}
      bgStatusBar={bgStatusBar}
      Footer={hasNoOrders && <FooterButton />}
    >
      <Container flex={1} bg="backgroundDefault">
        <OrderList />
      </Container>
    </Screen>
  );
}

function OrderList() {
  // An active order alone leaves orderList empty while hasNoOrders is false, so the notice about
  // no orders depends on the flag and not on the list. The flag is also false while loading and
  // after a failed first request, which keeps an error from looking like an empty history.
  const { orderActive, orderList, hasNoOrders, states } = useOrderHistory();
  return (
    <List
      p="t4"
      gap="t4"
      items={orderList}
      keyExtractor={({ id }) => id}
      renderItem={(order) => <Order order={order} />}
      header={orderActive && <ActiveOrder order={orderActive} />}
      {...states}
      placeholder={<OrdersShimmer />}
      empty={
        hasNoOrders && (
          <NegativeScreen
            bg="transparent"
            iconProps={{ icon: 'bag-shopping', size: '8xl' }}
            title="screen.order_history.no_orders"
            subtitle="screen.order_history.no_orders_description"
          />
        )
      }
    />
  );
}

/**
 * The way out of an empty history: it opens the home tab inside the tab menu.
 */
function FooterButton() {
  const { navigate } = useNavigator();
  return (
    <Container bg="white" p="t4" alignItems="center">
      <Button {...innerColumn} testID="redirect_to_home" onPress={() => navigate('tab_menu', { screen: 'tab_home' })}>
        screen.order_history.purchase
      </Button>
    </Container>
  );
}
